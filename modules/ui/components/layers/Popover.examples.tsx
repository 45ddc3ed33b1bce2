/*
 * Shows one small box with its usual backdrop, with the backdrop under the raised bars, and with
 * none.
 */
import type { ComponentProps } from 'react';
import { ExampleOpener } from 'modules/ui/ExampleOpener';
import type { Examples } from 'modules/ui/examples';
import { Button } from '../buttons/Button';
import { Popover } from './Popover';

/**
 * The label makes the name, which is also the id of the backdrop's element, so each example needs
 * its own. `props` comes last and can override whatever is set before it.
 */
const example = (label: string, props: Partial<ComponentProps<typeof Popover>> = {}) => (
  <ExampleOpener label={label}>
    {(show, close) => (
      <Popover show={show} name={`example${label}`} onClose={close} {...props}>
        <div style={{ display: 'grid', gap: '1rem', padding: '1.5rem' }}>
          <p>Two adults, one child</p>
          <Button size="S" onClick={close}>
            Apply
          </Button>
        </div>
      </Popover>
    )}
  </ExampleOpener>
);

export default {
  title: 'Popover',
  cases: {
    default: example('Travellers of this tour'),
    'backdrop under the navbar': example('Travellers of this search', { underNavbar: true }),
    'no backdrop': example('Travellers of this booking', { noBackdrop: true }),
  },
} satisfies Examples;
