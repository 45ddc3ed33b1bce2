/*
 * Previews the host's card and asks for confirmation before it is shared; both buttons merely call
 * back, and the caller does the sending and closing.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Button } from 'modules/ui/components/buttons/Button';
import { LocalProfileCard, type SharedHost } from './LocalProfileCard';
import styles from './ShareMenu.module.css';

interface Props {
  /**
   * An account fits this type by its shape, so the menu can pass the host's own account without
   * converting it.
   */
  host: SharedHost;
  onShare: () => void;
  onClose: () => void;
}

/** The host's own card, as the other one will see it. */
export function ShareProfilePanel({ host, onShare, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <div className={styles.Panel}>
      <LocalProfileCard host={host} />
      <div className={styles.Buttons}>
        <Button type="button" size="S" invertedBorder onClick={onClose}>
          {t('Inbox.Share.cancel')}
        </Button>
        <Button type="button" size="S" onClick={onShare}>
          {t('Inbox.Share.profile')}
        </Button>
      </div>
    </div>
  );
}
