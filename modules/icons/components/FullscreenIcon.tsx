import { Icon, type IconProps } from '../Icon';

const OUTWARD =
  'M3 9v-3a3 3 0 0 1 3-3h3a1 1 0 0 1 0 2h-3a1 1 0 0 0-1 1v3a1 1 0 0 1-2 0zM15 3h3a3 3 0 0 1 3 3v3a1 1 0 0 1-2 0v-3a1 1 0 0 0-1-1h-3a1 1 0 0 1 0-2zM9 21h-3a3 3 0 0 1-3-3v-3a1 1 0 0 1 2 0v3a1 1 0 0 0 1 1h3a1 1 0 0 1 0 2zM21 15v3a3 3 0 0 1-3 3h-3a1 1 0 0 1 0-2h3a1 1 0 0 0 1-1v-3a1 1 0 0 1 2 0z';
const INWARD =
  'M10 4v3a3 3 0 0 1-3 3h-3a1 1 0 0 1 0-2h3a1 1 0 0 0 1-1v-3a1 1 0 0 1 2 0zM16 4v3a1 1 0 0 0 1 1h3a1 1 0 0 1 0 2h-3a3 3 0 0 1-3-3v-3a1 1 0 0 1 2 0zM8 20v-3a1 1 0 0 0-1-1h-3a1 1 0 0 1 0-2h3a3 3 0 0 1 3 3v3a1 1 0 0 1-2 0zM14 20v-3a3 3 0 0 1 3-3h3a1 1 0 0 1 0 2h-3a1 1 0 0 0-1 1v3a1 1 0 0 1-2 0z';

/** Four corners that point the way the picture will go: outward, or inward while it fills the screen. */
export function FullscreenIcon({ fullscreen = false, ...props }: IconProps & { fullscreen?: boolean }) {
  return <Icon box={[24, 24]} shape={fullscreen ? INWARD : OUTWARD} {...props} />;
}
