import { Icon, type IconProps } from '../Icon';

/** Coloured by its fill alone: a style class on the root doesn't reach the padlock. */
export function LockIcon({ fill = '#4a4a4a', ...props }: IconProps) {
  return (
    <Icon box={[17, 22]} {...props}>
      <path
        fill={fill}
        d="M3.5 5a5 5 0 0 1 10 0v3h.25a3.25 3.25 0 0 1 3.25 3.25v7.5a3.25 3.25 0 0 1-3.25 3.25h-10.5a3.25 3.25 0 0 1-3.25-3.25v-7.5a3.25 3.25 0 0 1 3.25-3.25h.25zM5 5v3h7v-3a3.5 3.5 0 0 0-7 0zM3.25 9.5a1.75 1.75 0 0 0-1.75 1.75v7.5a1.75 1.75 0 0 0 1.75 1.75h10.5a1.75 1.75 0 0 0 1.75-1.75v-7.5a1.75 1.75 0 0 0-1.75-1.75zM8.5 13.25a1.75 1.75 0 0 1 0 3.5 1.75 1.75 0 0 1 0-3.5z"
      />
    </Icon>
  );
}
