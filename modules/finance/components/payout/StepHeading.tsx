import type { ReactNode } from 'react';

/** Unlike `takeFocus`, it scrolls: the button of the step before may have been far below. */
const begin = (heading: HTMLElement | null) => heading?.focus();

/** Begins a step for the eye and for who listens. */
export const StepHeading = ({ children }: { children: ReactNode }) => (
  <h1 ref={begin} tabIndex={-1}>
    {children}
  </h1>
);
