import { useState } from 'react';

type Choice = 'date' | 'time' | 'people';

/** Of the choices in a booking box, one at a time is open. */
export function useOpenChoice() {
  const [open, setOpen] = useState<Choice | null>(null);
  return {
    /** For the selector of a choice: whether it is open, and how to change that. */
    of: (choice: Choice) => ({ isOpen: open === choice, toggle: (isOpen: boolean) => setOpen(isOpen ? choice : null) }),
    /** Opens what is missing. A second press closes it again. */
    flip: (choice: Choice) => setOpen(open === choice ? null : choice),
  };
}
