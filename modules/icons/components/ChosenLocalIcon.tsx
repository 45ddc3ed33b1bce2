import { Icon, type IconProps } from '../Icon';

/** Drawn in lines, in the colour of the text around it. */
export const ChosenLocalIcon = (props: IconProps) => (
  <Icon
    box={[43, 32]}
    fill="none"
    stroke="currentColor"
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <circle cx={15} cy={8.5} r={6} />
    <path d="M3 30.5a12 11.5 0 0 1 24 0" />
    <circle cx={33} cy={13} r={8} />
    <path d="M29.5 13.3l2.5 2.5 4.5-5" />
  </Icon>
);
