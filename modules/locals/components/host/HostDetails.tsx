/*
 * Small rows of an icon and a line of text about the host, used by both HostHeader and
 * HostGreeting. They accept a missing host and then show their fixed wording with the value left
 * empty, which lets the page keep its layout while loading.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { PublicHostProfile } from 'core/records/host';
import { GlobeIcon } from 'modules/icons/components/GlobeIcon';
import { HourglassIcon } from 'modules/icons/components/HourglassIcon';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import { VerifiedBadgeIcon } from 'modules/icons/components/VerifiedBadgeIcon';
import { formatCityName } from 'modules/places/display-names';
import styles from './HostDetails.module.css';

/** While the host is on their way the rows stand without their values. */
interface Props {
  host?: PublicHostProfile;
}

/**
 * Shared by all rows here, so that icon and text line up whichever rows are shown.
 */
const Row = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <p className={styles.ListItem}>
    <span className={styles.ListItemIcon}>{icon}</span>
    <span className={styles.ListItemText}>{children}</span>
  </p>
);

export function LivesIn({ host }: Props) {
  // Unlike t, rich accepts an element as a value, so the bold city can stand wherever the
  // translated sentence wants it.
  const { rich } = useTranslation();
  const city = <strong data-test-id="HostCity">{formatCityName(host?.address.city)}</strong>;
  return <Row icon={<MarkerIcon width={16} height={18} />}>{rich('HostPage.Details.iLiveIn', { city })}</Row>;
}

export function Speaks({ host }: Props) {
  const { t } = useTranslation();
  return (
    <Row icon={<GlobeIcon width={16} height={16} />}>
      {t('ExperiencePage.ExperienceHostDetails.ISpeak')}{' '}
      <strong data-test-id="HostSpokenLangs">{host?.spokenLanguages?.join(', ')}</strong>
    </Row>
  );
}

/**
 * Takes no host: the text is the same for everybody and doesn't depend on any field.
 */
export function Verified() {
  const { t } = useTranslation();
  return (
    <Row icon={<VerifiedBadgeIcon width={16} height={16} />}>
      {t('HostPage.Details.verified')} <strong>{t('HostPage.Details.verifiedLocalHost')}</strong>
    </Row>
  );
}

export function ResponseTime({ host }: Props) {
  const { t } = useTranslation();
  // One hour has a wording of its own: 1 gives the text for less than an hour, 3 gives the text
  // for less than 3 hours.
  const hours = host?.extraInfo?.average_response_time;
  // The text is made even when the hours are unknown, but the row shows it only for a number other
  // than 0. Otherwise the label stands alone.
  const text = hours === 1 ? t('HostPage.Details.lessThanAnHour') : t('HostPage.Details.lessThanXHours', { hours });
  return (
    <Row icon={<HourglassIcon width={16} height={18} />}>
      {t('HostPage.Details.responseTime')} <strong data-test-id="HostResponseTime">{hours ? text : ''}</strong>
    </Row>
  );
}
