import { Icon, type IconProps } from '../Icon';

/** Two hands that shake: guests could rely on it. */
export const AccountableIcon = (props: IconProps) => (
  <Icon box={[44, 34]} size={[39, 30]} {...props}>
    <g fill="none" stroke="currentColor" strokeWidth="2.2" strokeLinecap="round" strokeLinejoin="round">
      <path d="M2 6.5l6.5 1v14L2 22.5M42 6.5l-6.5 1v14l6.5 1" />
      <path d="M8.5 9.5l6-2.5c2-.8 4-.6 5.8.4l2.2 1.2M35.5 9.5l-6.5-2.5c-1.7-.6-3.5-.5-5 .5l-7 5c-1 2.7 1.7 4.3 4.2 3l3.3-2 8.3 7.3" />
      <path d="M8.5 20.5l9 7.3c1.7 1.4 3.7.4 4-1.3 1.7 1.2 4 .2 4.2-1.8 2 .8 3.9-.6 3.8-2.5 1.8.5 3.6-.6 3.3-2.2" />
    </g>
  </Icon>
);
