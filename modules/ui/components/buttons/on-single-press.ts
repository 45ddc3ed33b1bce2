import type { MouseEvent } from 'react';

/** For a button that takes the place of another one: the second half of a double click was meant for that one. */
export const onSinglePress = (press: () => void) => (event: MouseEvent) => {
  if (event.detail < 2) press();
};
