/*
 * Draws a magnifying glass as a filled shape, its lens kept open by an inner circle running
 * backwards.
 */
import { Icon, type IconProps } from '../Icon';

export function SearchIcon(props: IconProps) {
  return (
    <Icon
      box={[20, 20]}
      shape="M14.49 13.42l5.04 5.05a.75 .75 0 0 1-1.06 1.06l-5.05-5.04a7.75 7.75 0 1 1 1.9-2.31 7.61 7.61 0 0 1-.83 1.24zM8.5 2.25a6.25 6.25 0 0 0 0 12.5 6.25 6.25 0 0 0 0-12.5z"
      {...props}
    />
  );
}
