import { Icon, type IconProps } from '../Icon';

/** Always drawn in black lines: the caller's fill doesn't reach it. */
export function RepeatIcon(props: IconProps) {
  return (
    <Icon box={[20, 20]} {...props}>
      <path
        d="M17.5 10a7.5 7.5 0 1 1-2.2-5.3l2.2 2.2M17.5 2.5v4.4h-4.4"
        fill="none"
        stroke="#000"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Icon>
  );
}
