/*
 * Draws two rounded bars on a 24 by 24 grid but asks for 64 by 64, which the caller's own size
 * replaces.
 */
import { Icon, type IconProps } from '../Icon';

export function PauseIcon(props: IconProps) {
  return (
    <Icon
      box={[24, 24]}
      size={[64, 64]}
      shape="M8.75 4.5a1.25 1.25 0 0 1 1.25 1.25v12.5a1.25 1.25 0 0 1-1.25 1.25h-1.5a1.25 1.25 0 0 1-1.25-1.25v-12.5a1.25 1.25 0 0 1 1.25-1.25zM16.75 4.5a1.25 1.25 0 0 1 1.25 1.25v12.5a1.25 1.25 0 0 1-1.25 1.25h-1.5a1.25 1.25 0 0 1-1.25-1.25v-12.5a1.25 1.25 0 0 1 1.25-1.25z"
      {...props}
    />
  );
}
