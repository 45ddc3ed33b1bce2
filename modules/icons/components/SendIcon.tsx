import { icon } from '../Icon';

/** A paper plane. */
export const SendIcon = icon({
  box: [18, 18],
  shape:
    'M1.3 1.3a.75 .75 0 0 1 .8-.1l15.5 7.1a.75 .75 0 0 1 0 1.4l-15.5 7.1a.75 .75 0 0 1-1-.9l2.1-6.9-2.1-6.9a.75 .75 0 0 1 .2-.8zM4.5 9.75l-1.5 4.9L13.6 9.75zM3 3.35l1.5 4.9h9.1z',
});
