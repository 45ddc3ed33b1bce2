import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import { SpeakerIcon } from 'modules/icons/components/SpeakerIcon';
import styles from './VideoPlayer.module.css';

interface Props {
  muted: boolean;
  onClick: () => void;
  className?: string;
}

export function MuteButton({ muted, onClick, className }: Props) {
  const { t } = useTranslation();
  const label = t(muted ? 'Common.Labels.unmute' : 'Common.Labels.mute');
  return (
    <button type="button" className={clsx(styles.MuteButton, className)} aria-label={label} onClick={onClick}>
      <SpeakerIcon muted={muted} />
    </button>
  );
}
