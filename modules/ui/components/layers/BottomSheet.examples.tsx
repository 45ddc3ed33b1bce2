/*
 * Shows the sheet with a heading, a text and one button, opened and closed through
 * `ExampleOpener`.
 */
import { ExampleOpener } from 'modules/ui/ExampleOpener';
import type { Examples } from 'modules/ui/examples';
import { BottomSheet } from './BottomSheet';
import { Button } from '../buttons/Button';

/**
 * Escape, a press above the sheet and the button all call the same `close`; the sheet itself
 * doesn't remember whether it is open.
 */
export default {
  title: 'BottomSheet',
  cases: {
    default: (
      <ExampleOpener label="Another host">
        {(show, close) => (
          <BottomSheet show={show} onClose={close}>
            <h2>Noor is not available on this day</h2>
            <p style={{ margin: '0.5rem 0 1.5rem' }}>Matteo and two other hosts know the same streets.</p>
            <Button gradient onClick={close}>
              Book with Matteo
            </Button>
          </BottomSheet>
        )}
      </ExampleOpener>
    ),
  },
} satisfies Examples;
