/*
 * Builds a location arrow pointing to the upper right.
 */
import { icon } from '../Icon';

export const NearByIcon = icon({
  box: [10, 10],
  shape: 'M9.66 1l-3.6 8.3a.5 .5 0 0 1-.95-.08l-.83-3.5-3.5-.83a.5 .5 0 0 1-.08-.95l8.3-3.6a.5 .5 0 0 1 .66 .66z',
});
