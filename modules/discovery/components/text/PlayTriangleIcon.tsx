/*
 * A triangle pointing right, 14 units wide and 16 high.
 */
import { icon } from 'modules/icons/Icon';

export const PlayTriangleIcon = icon({ box: [14, 16], shape: 'M0 0l14 8.2-14 7.8z' });
