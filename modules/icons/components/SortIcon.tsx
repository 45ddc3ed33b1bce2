/*
 * Builds three left-aligned bars that get shorter towards the bottom.
 */
import { icon } from '../Icon';

export const SortIcon = icon({
  box: [18, 14],
  shape:
    'M1 0h16a1 1 0 0 1 0 2h-16a1 1 0 0 1 0-2zM1 6h10a1 1 0 0 1 0 2h-10a1 1 0 0 1 0-2zM1 12h5a1 1 0 0 1 0 2h-5a1 1 0 0 1 0-2z',
});
