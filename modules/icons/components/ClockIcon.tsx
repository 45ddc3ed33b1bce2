import { Icon, type IconProps } from '../Icon';

type Time = number | string;

interface ClockIconProps extends IconProps {
  /** Hour of the day and minutes of the hour, as numbers or as digits. Without them the hands stand at 12 and 3. */
  hour?: Time;
  minutes?: Time;
}

const turn = (angle: number) => (Number.isNaN(angle) ? undefined : `rotate(${angle} 9.5 9.5)`);

export function ClockIcon({ hour = NaN, minutes = NaN, fill = '#525252', ...props }: ClockIconProps) {
  const minuteAngle = Math.floor((Number(minutes) / 60) * 360);
  let hourAngle = Math.floor((Number(hour) / 12) * 360 - 90);
  // A little aside, so that the hour hand doesn't vanish under the minute hand.
  if (hourAngle === 270 || (hourAngle === 90 && minuteAngle === 180)) hourAngle += 4;

  return (
    <Icon box={[19, 19]} fill={fill} {...props}>
      <path d="M9.5 0a9.5 9.5 0 0 1 0 19 9.5 9.5 0 0 1 0-19zM9.5 1a8.5 8.5 0 0 0 0 17 8.5 8.5 0 0 0 0-17z" />
      <g stroke={fill} strokeLinecap="round">
        <path d="M9.5 9.5V2" transform={turn(minuteAngle)} />
        <path d="M9.5 9.5H15" transform={turn(hourAngle)} />
      </g>
    </Icon>
  );
}
