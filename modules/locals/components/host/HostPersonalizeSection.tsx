/*
 * Invites the guest to ask the host for a personal offer, with a link to the form under the host's
 * own path. A press is reported and the link then does the navigation.
 */
import { trackEvent } from 'core/analytics/track-event';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import type { PublicHostProfile } from 'core/records/host';
import { hostPath } from 'modules/locals/host-path';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './HostPersonalizeSection.module.css';

/**
 * Stands outside the component as it needs nothing from the host, so the report doesn't tell which
 * host was asked.
 */
const report = () =>
  trackEvent(
    { type: 'click', subject: 'host page', valueString: 'Request a PO' },
    { category: 'Host page', action: 'click', label: 'Request a PO' },
  );

/** Offers something made to measure. */
export function HostPersonalizeSection({ host: { photo, pretty_url } }: { host: PublicHostProfile }) {
  const { t } = useTranslation();
  // Holds back the avatar until the section has been in view. Its container is rendered from the
  // start, and the section itself carries the ref, so there is something to watch before the
  // picture exists. With triggerOnce the avatar doesn't vanish again on scrolling away.
  const [watch, isSeen] = useInView({ triggerOnce: true });
  return (
    <section ref={watch} className={styles.Container}>
      <div className={styles.AvatarContainer}>{isSeen && <Avatar size={80} url={photo} />}</div>
      <h2 className={styles.Title}>
        {t('Common.Greeting.hithere')}
        <br />
        {t('ExperiencePage.PersonalizeSection.personalizeExperience')}
      </h2>
      <p className={styles.Explain}>{t('HostPage.Personalize.explain')}</p>
      <LinkButton invertedBorder to={hostPath(pretty_url, 'contact/personalize-offer/')} state={{ modal: true }} onClick={report}>
        {t('ExperiencePage.PersonalizeSection.button')}
      </LinkButton>
    </section>
  );
}
