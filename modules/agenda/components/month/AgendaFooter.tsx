/*
 * Draws the links to the help, to a new event and to the settings. A click on any of the three
 * calls onCreateEvent, so the owner hears of each way out of the months and not just of a new
 * event.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { CogIcon } from 'modules/icons/components/CogIcon';
import { HelpIcon } from 'modules/icons/components/HelpIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { useAgendaPlace } from 'modules/agenda/use-agenda-place';
import { AgendaColumn } from '../AgendaScreen';
import styles from './AgendaFooter.module.css';

/** What else there is beside the months. */
export function AgendaFooter({ onCreateEvent }: { onCreateEvent: () => void }) {
  const { t } = useTranslation();
  const { linkTo } = useAgendaPlace();
  // The help has a fixed address and asks in its state to be shown as a modal, while the other two
  // spread what linkTo returns. The plus is hidden from screen readers, as the words beside it
  // already name the link.
  return (
    <nav className={styles.Footer}>
      <AgendaColumn>
        <ul className={styles.Links}>
          <li>
            <Link to="/host-agenda/onboarding/" state={{ modal: true }} className={styles.Link} onClick={onCreateEvent}>
              <HelpIcon width={24} height={24} />
              {t('HostAgenda.Title.help')}
            </Link>
          </li>
          <li>
            <Link {...linkTo('create-event/')} className={styles.Link} onClick={onCreateEvent}>
              <span className={styles.Plus} aria-hidden>
                +
              </span>
              {t('HostAgenda.EventForm.createEvent')}
            </Link>
          </li>
          <li>
            <Link {...linkTo('settings/')} className={styles.Link} onClick={onCreateEvent}>
              <CogIcon width={24} height={24} />
              {t('HostAgenda.Title.settings')}
            </Link>
          </li>
        </ul>
      </AgendaColumn>
    </nav>
  );
}
