import { Icon, type IconProps } from '../Icon';

/** A speaker, crossed out while the sound is off. */
export function SpeakerIcon({ muted = false, ...props }: IconProps & { muted?: boolean }) {
  return muted ? (
    <Icon
      box={[15, 15]}
      shape="M14.03 12.97a.75 .75 0 0 1-1.06 1.06l-2.72-2.72v1.69a.5 .5 0 0 1-.8 .4l-4.61-3.4h-2.34a.5 .5 0 0 1-.5-.5v-4a.5 .5 0 0 1 .5-.5h1.44l-2.97-2.97a.75 .75 0 0 1 1.06-1.06zM6.77 3.57l2.68-1.97a.5 .5 0 0 1 .8 .4v5.05z"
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
