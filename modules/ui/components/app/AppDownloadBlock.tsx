import clsx from 'clsx';
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { platformTests } from 'platform/device';
import { PageContainer } from '../layout/PageContainer';
import { Image } from '../pictures/Image';
import styles from './AppDownloadBlock.module.css';
import { AppStoreBadge, PlayStoreBadge } from './StoreBadges';

interface Props {
  /** How reports name the page around it. */
  page: string;
  /** A card within a page in place of a band across it. */
  isCompact?: boolean;
}

/** Invites visitors of the web site to the app, with their own phone's store first. In the app there is nothing to invite to. */
export function AppDownloadBlock({ page, isCompact }: Props) {
  const { t } = useTranslation();
  if (platformTests.isAppBuild()) return null;
  const report = (label: string) => () => Analytics.track(page, 'Click', label);
  const badges = [
    <AppStoreBadge key="ios" onClick={report('Download app AppStore')} />,
    <PlayStoreBadge key="android" onClick={report('Download app PlayStore')} />,
  ];
  return (
    <section className={clsx(styles.AppBlock, isCompact && styles.AppBlockCompact)}>
      <PageContainer className={styles.ContentBlock}>
        <div className={styles.Invitation}>
          <h2 className={styles.Title}>{t('Common.AppDownloadBlock.Title')}</h2>
          <p>{t('Common.AppDownloadBlock.Text')}</p>
          <div className={styles.DownloadButtons}>{platformTests.isAndroid() ? badges.reverse() : badges}</div>
        </div>
        <AppPhoneScreens page={page} isCompact={isCompact} />
      </PageContainer>
    </section>
  );
}

const PHONES = [
  { name: 'ios', width: 257, height: 517, alt: 'Connect with Local Hosts with the Tavendi iPhone app' },
  { name: 'android', width: 260, height: 525, alt: 'Connect with Local Hosts with the Tavendi Android app' },
];
const COMPACT = { width: 180, height: 362 };

/** Two phones that come in when they are first seen. */
function AppPhoneScreens({ page, isCompact }: Props) {
  const [watch, isSeen] = useInView({ triggerOnce: true });
  useEffect(() => {
    if (isSeen) Analytics.track(page, 'View', 'Download app');
  }, [isSeen, page]);
  return (
    <div ref={watch} className={styles.PhoneBlock}>
      {isSeen &&
        PHONES.map(({ name, alt, ...own }) => {
          const size = isCompact ? COMPACT : own;
          const src = `${settings.pictures}website/download-app/app-screenshot-${name}`;
          return (
            <div key={name} className={styles.Phone}>
              <Image src={src} alt={alt} {...size} options={{ ...size, crop: 'fill' }} />
            </div>
          );
        })}
    </div>
  );
}
