/*
 * Thanks the guest in the host's name once a message is sent, and leads on to the chat with that
 * host. The greeting follows the country of the experience, or the host's own where there is none.
 * In a web build it also offers the app, with store badges picked by device.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { Account } from 'core/records/account';
import { TripHostHeader } from 'modules/booking/components/trip/TripHostHeader';
import { getHelloGreet } from 'modules/places/greetings';
import { AppStoreBadge, PlayStoreBadge } from 'modules/ui/components/app/StoreBadges';
import { Button } from 'modules/ui/components/buttons/Button';
import { platformTests } from 'platform/device';
import styles from './ContactSent.module.css';
import type { Contact } from './Recipient';

/** The host's thanks for a message, and the way to the conversation. */
export function ContactSent({ contact: { host, experience }, account }: { contact: Contact; account: Account }) {
  const { t } = useTranslation();
  const { firstName, address } = host;
  // Gives back a handler instead of reporting at once, so the page's category is read from
  // `window` when a badge is pressed, not when it is drawn.
  const reportStore = (label: string) => () => Analytics.track(window.currentPageCategory, 'Click', label);
  // The chat replaces this page in the history, so going back from it doesn't end at the thanks.
  // Each badge is left out on the other system's devices: iOS gets the App Store alone, Android
  // the Play Store alone, and a desktop both.
  return (
    <div className={styles.ContactSent}>
      <h1 className={styles.Title}>{t('Common.ContactHostModal.messageSent')}</h1>
      <TripHostHeader title={experience?.title} host={host} photo={experience?.mainPhoto ?? ''} />
      <div className={styles.Words}>
        <h2>
          {getHelloGreet(experience?.country ?? address?.country)} {account.firstName}
        </h2>
        <p>{t('Common.ContactHostModal.thanForGettingInTouch')} 😀</p>
        <p>{t('Common.ContactHostModal.cheersYouRock')} 💥✌🏼</p>
        <p>{firstName}</p>
      </div>
      <Button gradient fullWidth onClick={() => browserHistory.replace(`/messages/${encodeURIComponent(host.id)}/chat/`)}>
        {t('Common.ContactHostModal.goToYourInbox')}
      </Button>
      {platformTests.isWebBuild() && (
        <div className={styles.App}>
          <h2>{t('Common.ContactHostModal.downloadTitle', { hostName: firstName })}</h2>
          <div className={styles.Badges}>
            {!platformTests.isIos() && <PlayStoreBadge onClick={reportStore('Download app PlayStore')} />}
            {!platformTests.isAndroid() && <AppStoreBadge onClick={reportStore('Download app AppStore')} />}
          </div>
        </div>
      )}
    </div>
  );
}
