import { icon } from '../Icon';

/** By default the mark sits in the middle of a box taller than itself, as high as a line of text. */
export const CheckmarkIcon = icon({
  box: [14, 12],
  size: [14, 22],
  shape: 'M1.91 5.79l3.05 3.06 7.1-7.82a1 1 0 0 1 1.48 1.34l-7.8 8.6a1 1 0 0 1-1.45 .04l-3.8-3.8a1 1 0 0 1 1.42-1.42z',
});
