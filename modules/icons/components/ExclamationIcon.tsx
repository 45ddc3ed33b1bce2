/*
 * Builds a disc whose mark runs the opposite way round, leaving a hole.
 */
import { icon } from '../Icon';

export const ExclamationIcon = icon({
  box: [16, 16],
  shape:
    'M8 0a8 8 0 0 1 0 16 8 8 0 0 1 0-16zM8 10.7a1.1 1.1 0 1 0 0 2.2 1.1 1.1 0 0 0 0-2.2zM8 3.1a.9 .9 0 0 0-.9 .9v4.8a.9 .9 0 0 0 1.8 0v-4.8a.9 .9 0 0 0-.9-.9z',
});
