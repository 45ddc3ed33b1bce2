/*
 * Draws three discs joined by two bars on a 100 by 125 grid, scaled down to 26 by 32.
 */
import { Icon, type IconProps } from '../Icon';

export function ShareIcon(props: IconProps) {
  return (
    <Icon
      box={[100, 125]}
      size={[26, 32]}
      shape="M67.68 39.46l-32.35 18.77a14 14 0 0 1 0 8.54l32.35 18.77a14 14 0 1 1-3.01 5.19l-32.35-18.77a14 14 0 1 1 0-18.92l32.35-18.77a14 14 0 1 1 3.01 5.19z"
      {...props}
    />
  );
}
