/*
 * Builds a camera with a play triangle cut out of its body.
 */
import { icon } from '../Icon';

export const VideoCameraIcon = icon({
  box: [30, 20],
  shape:
    'M4 0h14a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4h-14a4 4 0 0 1-4-4v-12a4 4 0 0 1 4-4zM8.5 5.6v8.8l7-4.4zM24 7l4.6-3.4a.9 .9 0 0 1 1.4 .7v11.4a.9 .9 0 0 1-1.4 .7l-4.6-3.4z',
});
