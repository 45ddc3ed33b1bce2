/*
 * Draws a head and shoulders in outline, as filled bands instead of strokes, so a fill colours
 * them and a stroke width isn't needed.
 */
import { Icon, type IconProps } from '../Icon';

export function ProfileIcon(props: IconProps) {
  return (
    <Icon
      box={[17, 18]}
      shape="M8.5 0a4.9 4.9 0 0 1 0 9.8 4.9 4.9 0 0 1 0-9.8zM8.5 1.5a3.4 3.4 0 0 0-.16 6.8 3.4 3.4 0 1 0 .16-6.8zM0 17.25v-.25a5.75 5.75 0 0 1 5.75-5.75h5.5a5.75 5.75 0 0 1 5.75 5.75v.25a.75 .75 0 0 1-1.5 0v-.25a4.25 4.25 0 0 0-4.25-4.25h-5.5a4.25 4.25 0 0 0-4.25 4.25v.25a.75 .75 0 0 1-1.5 0z"
      {...props}
    />
  );
}
