import { Icon, type IconProps } from '../Icon';

/** Drawn in lines, in the colour of the text around it. */
export const OwnTourIcon = (props: IconProps) => (
  <Icon
    box={[39, 39]}
    fill="none"
    stroke="currentColor"
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <path d="M7 4.5h25a4 4 0 0 1 4 4v16a4 4 0 0 1-4 4h-14l-7.5 7v-7h-3.500a4 4 0 0 1-4-4v-16a4 4 0 0 1 4-4z" />
    <path d="M19.5 23l-6.2-5.800a3.8 3.8 0 0 1 5.4-5.400l.8 .8 .8-.8a3.8 3.8 0 0 1 5.4 5.400z" />
  </Icon>
);
