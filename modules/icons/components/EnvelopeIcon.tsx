/*
 * Builds an envelope whose flap and front run against the outer edge's direction, which keeps them
 * hollow.
 */
import { icon } from '../Icon';

export const EnvelopeIcon = icon({
  box: [26, 16],
  size: [16, 10],
  shape:
    'M22 0a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4h-18a4 4 0 0 1-4-4v-8a4 4 0 0 1 4-4zM4.03 2.4l7.85 5.41a2 2 0 0 0 2.24 0l7.85-5.41zM2.4 4.19v7.81a1.6 1.6 0 0 0 1.6 1.6h18a1.6 1.6 0 0 0 1.6-1.6v-7.81l-8.13 5.6a4.4 4.4 0 0 1-4.95 0z',
});
