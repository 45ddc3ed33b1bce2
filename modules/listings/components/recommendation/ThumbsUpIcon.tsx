import { icon } from 'modules/icons/Icon';

/** A raised thumb above its cuff, as one solid shape. */
export const ThumbsUpIcon = icon({
  box: [24, 24],
  shape:
    'M2 10.5h4v11h-4zM7.75 10.2l4.4-7.3a1.9 1.9 0 0 1 1.65-.9a2.3 2.3 0 0 1 2.25 2.8l-1 4.2h4.7a2.3 2.3 0 0 1 2.2 2.95l-2 7.3a3 3 0 0 1-2.9 2.25h-9.3z',
});
