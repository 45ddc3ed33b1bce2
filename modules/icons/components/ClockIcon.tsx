/*
 * Draws a ring with two hands in one shared colour, turned to the time when there is one.
 */
import { getHandAngles, turn, type ClockTime } from '../clock-hands';
import { Icon, type IconProps } from '../Icon';

/** Without a time the hands stand at 12 and 3. */
export function ClockIcon({ hour, minutes, fill = '#525252', ...props }: IconProps & ClockTime) {
  // The long hand is drawn pointing at 12 and the short one at 3, so the two angles count from
  // different rest positions.
  const { long, short } = getHandAngles({ hour, minutes });
  return (
    <Icon box={[19, 19]} fill={fill} {...props}>
      <path d="M9.5 0a9.5 9.5 0 0 1 0 19 9.5 9.5 0 0 1 0-19zM9.5 1a8.5 8.5 0 0 0 0 17 8.5 8.5 0 0 0 0-17z" />
      <g stroke={fill} strokeLinecap="round">
        <path d="M9.5 9.5V2" transform={turn(long, 9.5)} />
        <path d="M9.5 9.5H15" transform={turn(short, 9.5)} />
      </g>
    </Icon>
  );
}
