/*
 * Builds a ring whose inner edge runs backwards, so the letter inside it is filled again.
 */
import { icon } from '../Icon';

export const InfoIcon = icon({
  box: [16, 16],
  shape:
    'M8 0a8 8 0 0 1 0 16 8 8 0 0 1 0-16zM8 1.5a6.5 6.5 0 0 0-.31 13 6.5 6.5 0 1 0 .31-13zM8 3.8a1 1 0 0 1 0 2 1 1 0 0 1 0-2zM8.75 7.6v3.75a.75 .75 0 0 1-1.5 0v-3.75a.75 .75 0 0 1 1.5 0z',
});
