import clsx from 'clsx';
import {
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ChangeEvent,
  type ComponentProps,
} from 'react';
import field from './Field.module.css';
import styles from './AutoGrowTextArea.module.css';

const LINE_HEIGHT = 24;

interface Props extends Omit<ComponentProps<'textarea'>, 'rows'> {
  /** Turns the border red. */
  error?: unknown;
  /** Read once. A longer text has room from the start. */
  initialRows?: number;
}

/** A field for longer texts that grows by a row whenever its text no longer fits. */
export function AutoGrowTextArea({ ref, error, className, initialRows = 7, onChange, ...rest }: Props) {
  const area = useRef<HTMLTextAreaElement>(null);
  const [rows, setRows] = useState(initialRows);
  useImperativeHandle(ref, () => area.current!);
  const fit = useEffectEvent(() => {
    const { scrollHeight, clientHeight } = area.current!;
    setRows(rows + Math.ceil((scrollHeight - clientHeight) / LINE_HEIGHT));
  });
  useLayoutEffect(() => fit(), []);
  const change = (event: ChangeEvent<HTMLTextAreaElement>) => {
    onChange?.(event);
    const { scrollHeight, clientHeight } = event.currentTarget;
    if (scrollHeight > clientHeight) setRows(rows + 1);
  };
  return (
    <textarea
      ref={area}
      aria-invalid={!!error}
      {...rest}
      rows={rows}
      className={clsx(field.Field, styles.TextArea, !!error && field.FieldWrong, className)}
      onChange={change}
    />
  );
}
