import { icon } from '../Icon';

/** A wand with a star at its tip, and two sparkles. */
export const MagicWandIcon = icon({
  box: [45, 45],
  shape:
    'M29.5 5l2.9 6.6 7.1 .7-5.4 4.7 1.6 7-6.2-3.6-6.2 3.6 1.6-7-5.4-4.7 7.1-.7zM20.9 20l4.1 4.1-17.8 17.8a2.9 2.9 0 0 1-4.1-4.1zM10 6l1.1 3.9 3.9 1.1-3.9 1.1-1.1 3.9-1.1-3.9-3.9-1.1 3.9-1.1zM37 29l1.1 3.9 3.9 1.1-3.9 1.1-1.1 3.9-1.1-3.9-3.9-1.1 3.9-1.1z',
});
