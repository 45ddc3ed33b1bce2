/*
 * Draws a five-pointed star with rounded tips on an 11 by 10 grid, which the caller's props can
 * override.
 */
import { Icon, type IconProps } from '../Icon';

export function StarIcon(props: IconProps) {
  return (
    <Icon
      box={[11, 10]}
      shape="M7.24 3.06l3.07 .45a.4 .4 0 0 1 .22 .68l-2.22 2.17 .52 3.07a.4 .4 0 0 1-.58 .42l-2.75-1.45-2.75 1.45a.4 .4 0 0 1-.58-.42l.52-3.07-2.22-2.17a.4 .4 0 0 1 .22-.68l3.07-.45 1.38-2.79a.4 .4 0 0 1 .72 0z"
      {...props}
    />
  );
}
