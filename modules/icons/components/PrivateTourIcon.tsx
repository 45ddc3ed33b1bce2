import { Icon, type IconProps } from '../Icon';

/** Drawn in lines, in the colour of the text around it. */
export const PrivateTourIcon = (props: IconProps) => (
  <Icon
    box={[38, 43]}
    fill="none"
    stroke="currentColor"
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <path d="M19 41c-8-10-14-17-14-25a14 14 0 0 1 28 0c0 8-6 15-14 25z" />
    <circle cx={19} cy={12.5} r={3.5} />
    <path d="M12.5 22.500a6.5 5.5 0 0 1 13 0" />
  </Icon>
);
