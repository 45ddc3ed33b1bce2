import { Icon, type IconProps } from '../Icon';

/** Coloured by its fill alone: a style class on the root doesn't reach the heart. */
export function HeartIcon({ fill = '#525252', stroke = 'none', ...props }: IconProps) {
  return (
    <Icon box={[16, 14]} {...props}>
      <path
        fill={fill}
        stroke={stroke}
        strokeWidth="1"
        d="M8 1.72a4.48 4.48 0 0 1 7.99 3.13c-.23 4.23-4.27 7.37-7.77 9.1a.5 .5 0 0 1-.44 0c-3.65-1.8-7.73-5.02-7.78-9.48a4.48 4.48 0 0 1 8-2.75z"
      />
    </Icon>
  );
}
