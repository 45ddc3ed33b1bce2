/*
 * Draws a sheet with a tick and three lines of text as a single filled shape.
 */
import { Icon, type IconProps } from '../Icon';

/** Takes a style class and a size, and nothing else. */
export function ConsentIcon({ className, width, height }: Pick<IconProps, 'className' | 'width' | 'height'>) {
  // The three props are handed on by name instead of spread, so an extra one that slips past the
  // types, such as a fill, never reaches the drawing.
  return (
    <Icon
      box={[20, 24]}
      className={className}
      width={width}
      height={height}
      shape="M3.25 0h13.5a3.25 3.25 0 0 1 3.25 3.25v17.5a3.25 3.25 0 0 1-3.25 3.25h-13.5a3.25 3.25 0 0 1-3.25-3.25v-17.5a3.25 3.25 0 0 1 3.25-3.25zM3.25 1.5a1.75 1.75 0 0 0-1.75 1.75v17.5a1.75 1.75 0 0 0 1.75 1.75h13.5a1.75 1.75 0 0 0 1.75-1.75v-17.5a1.75 1.75 0 0 0-1.75-1.75zM9 7.65l3.72-3.68a.75 .75 0 0 1 1.06 1.06l-4.25 4.2a.75 .75 0 0 1-1.05 .01l-2.25-2.2a.75 .75 0 0 1 1.04-1.08zM5 11.75h10a.75 .75 0 0 1 0 1.5h-10a.75 .75 0 0 1 0-1.5zM5 15h10a.75 .75 0 0 1 0 1.5h-10a.75 .75 0 0 1 0-1.5zM5 18.25h6a.75 .75 0 0 1 0 1.5h-6a.75 .75 0 0 1 0-1.5z"
    />
  );
}
