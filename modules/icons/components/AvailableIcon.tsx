import { Icon, type IconProps } from '../Icon';

/** A sheet of a calendar with its two rings. */
export const AvailableIcon = (props: IconProps) => (
  <Icon box={[33, 40]} size={[26, 32]} {...props}>
    <g fill="none" stroke="currentColor" strokeWidth="2.2" strokeLinecap="round" strokeLinejoin="round">
      <rect x="2" y="7" width="29" height="30" rx="3" />
      <path d="M2 16h29M10 2.5v8M23 2.5v8M10.5 27l4.3 4.2 7.7-8.2" />
    </g>
  </Icon>
);
