/*
 * Picks one of two speaker drawings by a flag, which is taken out of the props before they are
 * handed on.
 */
import { Icon, type IconProps } from '../Icon';

/** A speaker, crossed out while the sound is off. */
export function SpeakerIcon({ muted = false, ...props }: IconProps & { muted?: boolean }) {
  // The drawings have different boxes, 15 by 15 and 8 by 12, so switching also changes the view
  // box.
  return muted ? (
    <Icon
      box={[15, 15]}
      shape="M14.28 13.22a.75 .75 0 0 1-1.06 1.06l-12.5-12.5a.75 .75 0 0 1 1.06-1.06zM10.05 12.38v.24a.51 .51 0 0 1-.78 .44l-4.42-2.73h-1.94a.51 .51 0 0 1-.51-.51v-4.59a.51 .51 0 0 1 .14-.36zM10.05 7.72l-3.84-3.85l3.06-1.89a.51 .51 0 0 1 .78 .44z"
      {...props}
    />
  ) : (
    <Icon
      box={[8, 12]}
      shape="M2.82 3.75l3.86-3.14a.5 .5 0 0 1 .82 .39v10a.5 .5 0 0 1-.82 .39l-3.86-3.14h-2.07a.5 .5 0 0 1-.5-.5v-3.5a.5 .5 0 0 1 .5-.5z"
      {...props}
    />
  );
}
