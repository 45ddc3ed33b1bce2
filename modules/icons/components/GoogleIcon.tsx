/*
 * Draws a ring in four coloured parts, with a bar into its middle.
 */
import { Icon, type IconProps } from '../Icon';

/** The four colours are the maker's and stay as they are. */
export function GoogleIcon(props: IconProps) {
  // A fill on a path beats one inherited from the root. Neighbouring parts share their corner
  // points, so moving one means moving the other.
  return (
    <Icon box={[40, 40]} {...props}>
      <path fill="#EA4335" d="M3.52 11.6A18.5 18.5 0 0 1 33.31 7.15L28.13 12.15A11.3 11.3 0 0 0 9.93 14.87z" />
      <path fill="#FBBC05" d="M3.52 28.4A18.5 18.5 0 0 1 3.52 11.6L9.93 14.87A11.3 11.3 0 0 0 9.93 25.13z" />
      <path fill="#34A853" d="M31.64 34.38A18.5 18.5 0 0 1 3.52 28.4L9.93 25.13A11.3 11.3 0 0 0 27.11 28.78z" />
      <path fill="#4285F4" d="M20 16.5H38.17A18.5 18.5 0 0 1 31.64 34.38L27.11 28.78A11.3 11.3 0 0 0 30.68 23.7H20z" />
    </Icon>
  );
}
