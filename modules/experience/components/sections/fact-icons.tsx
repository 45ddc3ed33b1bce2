/*
 * Makes icon components out of SVG path data, all on a box of 24 by 24 and drawn in the colour of
 * the surrounding text. The props of each use are spread last, so they can override any of the
 * shared settings, the stroke width for example.
 */
import { Icon, type IconProps } from 'modules/icons/Icon';

/** A thin drawing of one stroke. */
export const line = (shape: string) => (props: IconProps) => (
  <Icon
    box={[24, 24]}
    fill="none"
    stroke="currentColor"
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
    shape={shape}
    {...props}
  />
);

/** The thin drawings of the list of facts. */
export const CityIcon = line(
  'M3 20.5h18M5 20.5V9.5l5-3v14M10 20.5v-8h9v8M13 15.5h.01M16 15.5h.01M7.5 11.5h.01M7.5 15h.01M14.5 12.5v-6l2.5-3v9',
);
/**
 * Two half circles of radius 8.5 make the dial, from 3.5 down to 20.5 and back; the rest is the
 * hands, which meet at the centre, 12 by 12.
 */
export const DurationIcon = line('M12 3.5a8.5 8.5 0 1 1 0 17a8.5 8.5 0 0 1 0-17zM12 7.5V12h3.5');
export const PrivacyIcon = line(
  'M8.5 11a3.25 3.25 0 1 0 0-6.5a3.25 3.25 0 0 0 0 6.5zM2.5 19.5c0-3.3 2.4-5.5 6-5.5s6 2.2 6 5.5M16 10.5a2.75 2.75 0 1 0-.6-5.4M17 14c2.8 .3 4.5 2.3 4.5 5',
);
export const LanguagesIcon = line('M4 5.5h16v10.5h-9l-4.5 3.5v-3.5h-2.5zM8 9.5h8M8 12.5h5');
export const InclusionsIcon = line(
  'M4 10.5h16l-1.8 8.2a1.6 1.6 0 0 1-1.6 1.3H7.4a1.6 1.6 0 0 1-1.6-1.3zM8 10.5l3-6.5M16 10.5l-3-6.5M9.5 14v2.5M14.5 14v2.5',
);
