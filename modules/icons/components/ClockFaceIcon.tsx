/*
 * Draws a filled disc with two hands, each laid down in a rest position and turned about the
 * centre by an angle worked out from the time.
 */
import { getHandAngles, turn, type ClockTime } from '../clock-hands';
import { Icon, type IconProps } from '../Icon';

/** A dark clock that shows a time with white hands. */
export function ClockFaceIcon({ hour, minutes, ...props }: IconProps & Required<ClockTime>) {
  const { long, short } = getHandAngles({ hour, minutes });
  return (
    <Icon box={[18, 18]} fill="var(--ink)" {...props}>
      <circle cx="9" cy="9" r="9" />
      <g stroke="var(--paper)" strokeWidth="1.5" strokeLinecap="round">
        <path d="M9 9V3.5" transform={turn(long, 9)} />
        <path d="M9 9h4" transform={turn(short, 9)} />
      </g>
    </Icon>
  );
}
