/*
 * Draws a cross as one filled outline on a 14 by 14 grid; the caller's props come last and win.
 */
import { Icon, type IconProps } from '../Icon';

export function CrossIcon(props: IconProps) {
  return (
    <Icon
      box={[14, 14]}
      shape="M7 8.41l-4.69 4.7a1 1 0 0 1-1.42-1.42l4.7-4.69-4.7-4.69a1 1 0 0 1 1.42-1.42l4.69 4.7 4.69-4.7a1 1 0 0 1 1.42 1.42l-4.7 4.69 4.7 4.69a1 1 0 0 1-1.42 1.42z"
      {...props}
    />
  );
}
