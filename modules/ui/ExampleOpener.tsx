import { useState, type ReactNode } from 'react';
import { Button } from './components/buttons/Button';

interface Props {
  label: string;
  /** Draws the layer from whether it is shown and what hides it. */
  children: (show: boolean, close: () => void) => ReactNode;
}

/** For examples: a button that opens a layer, and closes it when it is pressed again. */
export function ExampleOpener({ label, children }: Props) {
  const [show, setShow] = useState(false);
  return (
    <div style={{ position: 'relative', width: 'fit-content', minWidth: '12.5rem' }}>
      <Button size="S" invertedBorder onClick={() => setShow(!show)}>
        {label}
      </Button>
      {children(show, () => setShow(false))}
    </div>
  );
}
