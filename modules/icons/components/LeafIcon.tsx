import { Icon, type IconProps } from '../Icon';

/** A single leaf, for what is carbon neutral. */
export const LeafIcon = (props: IconProps) => (
  <Icon
    box={[24, 24]}
    fill="none"
    stroke="currentColor"
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
    shape="M5 19.5c1-6 4-9.5 9-11.5M7 16.5c-3-6.5 2-12.5 13.5-12.5c.5 10-4.5 16-12 14"
    {...props}
  />
);
