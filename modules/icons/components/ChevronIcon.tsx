import { Icon, type IconProps } from '../Icon';

const SHAPES = {
  right: 'M2 .68l6.3 6.1a1 1 0 0 1 0 1.44l-6.3 6.1a1 1 0 0 1-1.4-1.44l5.56-5.38-5.56-5.38a1 1 0 0 1 1.4-1.44z',
  left: 'M8.4 2.12l-5.56 5.38 5.56 5.38a1 1 0 0 1-1.4 1.44l-6.3-6.1a1 1 0 0 1 0-1.44l6.3-6.1a1 1 0 0 1 1.4 1.44z',
  top: 'M.68 7l6.1-6.3a1 1 0 0 1 1.44 0l6.1 6.3a1 1 0 0 1-1.44 1.4l-5.38-5.56-5.38 5.56a1 1 0 0 1-1.44-1.4z',
  bottom: 'M2.12 .6l5.38 5.56 5.38-5.56a1 1 0 0 1 1.44 1.4l-6.1 6.3a1 1 0 0 1-1.44 0l-6.1-6.3a1 1 0 0 1 1.44-1.4z',
};

/** Points to the right unless told otherwise. Upright ones need a size of their own: the default is that of a lying one. */
export function ChevronIcon({ direction = 'right', ...props }: IconProps & { direction?: string }) {
  const upright = direction === 'right' || direction === 'left';
  const shape = SHAPES[upright || direction === 'top' ? direction : 'bottom'];
  return <Icon box={upright ? [9, 15] : [15, 9]} size={[15, 9]} shape={shape} {...props} />;
}
