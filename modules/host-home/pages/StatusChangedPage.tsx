/*
 * Shows the current status as a heading and, below it, the text that CONTENT holds for its type.
 * The page isn't told what was changed: it reads the status that all views share, so it fits
 * whichever change led here and also follows a later one. Loaded takes care of the time before
 * there is data.
 */
import { HostStatusType } from 'core/constants/host-status';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { Loaded } from 'modules/page/components/Loaded';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Emoji } from 'modules/ui/components/text/Emoji';
import { Strong } from 'modules/ui/components/text/Strong';
import { ReactivateButton } from '../components/ReactivateButton';
import { StatusPage } from '../components/StatusPage';
import { StatusTitle } from '../components/StatusTitle';
import { useHostStatus } from '../use-host-status';
import styles from './StatusChangedPage.module.css';

/** Tells what a change of status means, and what to do next. */
export default function StatusChangedPage() {
  const status = useHostStatus();
  // The heading waits for data as well, or StatusTitle would be drawn without a type. The check of
  // type before the lookup keeps an undefined one from being used as a key.
  return (
    <StatusPage heading={status.data && <StatusTitle type={status.type} />}>
      <Loaded from={status}>{({ status: { type } }) => type && CONTENT[type]}</Loaded>
    </StatusPage>
  );
}

/**
 * Each type needs an entry, even if it is null: an INACTIVE host sees the heading alone. The
 * button under OUT_OF_OFFICE gets no onActive, because this page needn't go anywhere: when the
 * shared type turns to ACTIVE, the first entry takes the place of this one.
 */
const CONTENT = {
  [HostStatusType.ACTIVE]: (
    <>
      <p>
        We are happy to have you back! <Emoji label="Smiley Face">😊</Emoji> Your profile is now active and visible online, and
        guests will be able to book experiences with you.
      </p>
      <p className={styles.Notice}>
        <CalendarIcon width={20} height={20} />
        <Strong weight="semi-bold">
          Please visit every hosts’ best friend, the agenda! Make sure your availability is up to date.
        </Strong>
      </p>
      <div className={styles.Next}>
        <LinkButton size="S" to="/host-agenda/">
          Update agenda
        </LinkButton>
        <Link to="/host/home/">Return to host homepage</Link>
      </div>
    </>
  ),
  [HostStatusType.OUT_OF_OFFICE]: (
    <>
      <p>This means your profile is inactive and offline. Guests are not able to book experiences with you.</p>
      <p className={styles.Notice}>
        <WarningIcon className={styles.Warning} width={14} height={14} />
        Keep your guests in mind! Please cancel any existing bookings you might have.
      </p>
      <div className={styles.Next}>
        <Link to="/host/home/">Return to host home</Link>
      </div>
      <section className={styles.Again}>
        <h2>Want to start hosting again?</h2>
        <ReactivateButton />
      </section>
    </>
  ),
  [HostStatusType.INACTIVE]: null,
};
