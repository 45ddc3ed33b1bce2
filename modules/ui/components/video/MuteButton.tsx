/*
 * Draws a speaker button without state of its own: the caller says whether the sound is off, and
 * changes that in `onClick`.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { RoundButton } from '../buttons/RoundButton';
import { SpeakerIcon } from 'modules/icons/components/SpeakerIcon';

interface Props {
  muted: boolean;
  onClick: () => void;
  className?: string;
}

export function MuteButton({ muted, onClick, className }: Props) {
  const { t } = useTranslation();
  // Names what a press does, so a muted film offers "unmute".
  const label = t(muted ? 'Common.Labels.unmute' : 'Common.Labels.mute');
  return (
    <RoundButton raised className={className} label={label} onClick={onClick}>
      <SpeakerIcon muted={muted} />
    </RoundButton>
  );
}
