import { Icon, type IconProps } from '../Icon';

/** A face that smiles: guests were happy. */
export const AmazingIcon = (props: IconProps) => (
  <Icon box={[40, 40]} size={[30, 30]} fill="currentColor" {...props}>
    <g fill="none" stroke="currentColor" strokeWidth="2.2" strokeLinecap="round">
      <circle cx="20" cy="20" r="17" />
      <path d="M12 23.5c1.6 3.8 4.6 5.7 8 5.7s6.4-1.9 8-5.7" />
    </g>
    <circle cx="14.2" cy="16" r="2" />
    <circle cx="25.8" cy="16" r="2" />
  </Icon>
);
