import { useState } from 'react';

type Choice = 'date' | 'time' | 'people';

/** How a choice is opened and closed: by a button that turns it, or by going on elsewhere, which takes what was chosen. */
export type Turn = 'opened' | 'closed' | 'left';

/** Of the choices in a booking box, one at a time is open. */
export function useOpenChoice(report: (choice: Choice, turn: Turn) => void = () => {}) {
  const [open, setOpen] = useState<Choice | null>(null);
  const leave = () => {
    if (open) report(open, 'left');
    setOpen(null);
  };
  /** Opens a choice, in place of another one. A second press closes it again. */
  const turn = (choice: Choice) => {
    if (open !== choice) leave();
    report(choice, open === choice ? 'closed' : 'opened');
    setOpen(open === choice ? null : choice);
  };
  return {
    turn,
    /** For the selector of a choice. */
    of: (choice: Choice) => ({ isOpen: open === choice, onTurn: () => turn(choice), onLeave: leave }),
  };
}
export type ChoiceDoor = ReturnType<ReturnType<typeof useOpenChoice>['of']>;
