/*
 * Draws a cross on a 12 by 12 grid at 20 by 20, unless the caller's props say otherwise.
 */
import { Icon, type IconProps } from '../Icon';

export function CloseIcon(props: IconProps) {
  return (
    <Icon
      box={[12, 12]}
      size={[20, 20]}
      shape="M6 5.29l4.15-4.14a.5 .5 0 0 1 .7 .7l-4.14 4.15 4.14 4.15a.5 .5 0 0 1-.7 .7l-4.15-4.14-4.15 4.14a.5 .5 0 0 1-.7-.7l4.14-4.15-4.14-4.15a.5 .5 0 0 1 .7-.7z"
      {...props}
    />
  );
}
