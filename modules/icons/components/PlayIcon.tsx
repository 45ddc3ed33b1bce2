/*
 * Draws a ring around a solid triangle; the ring's inner edge runs backwards to leave the gap
 * between them.
 */
import { Icon, type IconProps } from '../Icon';

export function PlayIcon(props: IconProps) {
  return (
    <Icon
      box={[42, 42]}
      shape="M21 0a21 21 0 0 1 0 42 21 21 0 0 1 0-42zM21 2a19 19 0 0 0 0 38 19 19 0 0 0 0-38zM17.89 13.18l11.25 6.75a1.25 1.25 0 0 1 0 2.14l-11.25 6.75a1.25 1.25 0 0 1-1.89-1.07v-13.5a1.25 1.25 0 0 1 1.89-1.07z"
      {...props}
    />
  );
}
