/*
 * Draws a pencil in outline: the two inner contours run against the outer one, which keeps the
 * barrel and the end hollow.
 */
import { Icon, type IconProps } from '../Icon';

export function PencilIcon(props: IconProps) {
  return (
    <Icon
      box={[24, 24]}
      shape="M8.73 19.93a.75 .75 0 0 1-.36 .2l-4.7 1.1a.75 .75 0 0 1-.9-.9l1.1-4.7a.75 .75 0 0 1 .2-.36l11.6-11.6a2.95 2.95 0 0 1 4.16 0l.5 .5a2.95 2.95 0 0 1 0 4.16zM5.28 16.18l-.77 3.31l3.31-.77l8.62-8.62l-2.54-2.54zM14.96 6.5l2.54 2.54l1.76-1.76a1.45 1.45 0 0 0 0-2.06l-.48-.48a1.45 1.45 0 0 0-2.06 0z"
      {...props}
    />
  );
}
