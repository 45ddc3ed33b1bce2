/*
 * Builds a lightning bolt with rounded corners on a narrow 7 by 10 grid.
 */
import { icon } from '../Icon';

export const InstantConfirmationIcon = icon({
  box: [7, 10],
  shape:
    'M4.85 .81l-.43 3.04h1.63a.45 .45 0 0 1 .37 .71l-3.5 4.9a.45 .45 0 0 1-.81-.33l.51-3.08h-1.67a.45 .45 0 0 1-.37-.71l3.45-4.85a.45 .45 0 0 1 .82 .32z',
});
