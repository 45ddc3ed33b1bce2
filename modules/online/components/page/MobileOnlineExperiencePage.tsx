/*
 * Puts the whole page in one column: a header with the bar, the media, the host and the rating,
 * then the shared sections, the banner and other experiences. Playback state is held here because
 * two siblings need it: OnlineMedia reports it and the avatar reacts to it. Whether the experience
 * is inactive decides two places at once, the notice in the header and the booking bar at the
 * bottom, so that exactly one of them is shown.
 */
import clsx from 'clsx';
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { HeaderBar } from 'modules/experience/components/header/HeaderBar';
import { InactiveBlock } from 'modules/experience/components/page/InactiveBlock';
import { RatingSummary } from 'modules/experience/components/reviews/RatingSummary';
import { getOnlineHost } from 'modules/experience/online-host';
import { shareExperience } from 'modules/online/share-experience';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { OtherExperiences } from '../sections/OtherExperiences';
import { TavendiLiveBanner } from '../sections/TavendiLiveBanner';
import styles from './MobileOnlineExperiencePage.module.css';
import { OnlineMedia } from './OnlineMedia';
import { OnlineMobileFooter } from './OnlineMobileFooter';
import { OnlineSections } from './OnlineSections';

/** The page of an online experience in windows below 992 pixels. The way to book it lies in the bar at the bottom. */
export default function MobileOnlineExperiencePage({ experience }: { experience: Experience }) {
  const { t } = useTranslation();
  // Stays false for an experience without a film, since OnlineMedia then shows a photo and never
  // calls back. The avatar is in that case not hidden.
  const [isPlaying, setIsPlaying] = useState(false);
  // Go by the local name isInactive: when the field is true the page shows the inactive block and
  // leaves out the footer, and with it the way to book.
  const { id, title, wasPublishedIsStillApproved: isInactive } = experience;
  // Photo and name come from the same helper the desktop page uses, so both pages present the same
  // host.
  const { photo, firstName } = getOnlineHost(experience);
  // The title is given twice, to the bar and to the h1 below the media.
  return (
    <>
      <header className={styles.MobileHeader}>
        <HeaderBar
          title={title}
          experienceId={id}
          className={styles.Bar}
          share={() => shareExperience(experience, 'Experience Page', t('ExperiencePage.shareTitle'))}
        />
        <OnlineMedia experience={experience} onPlaying={setIsPlaying} />
        <PageContainer className={styles.HostDetails}>
          <Avatar size={88} url={photo} className={clsx(styles.Avatar, isPlaying && styles.Hide)} />
          <h1 className={styles.Title}>{title}</h1>
          <div className={styles.Details}>
            <p className={styles.HostName}>{t('ExperiencePage.BookBlock.withHost', { hostName: firstName })}</p>
            <RatingSummary experience={experience} />
          </div>
          {isInactive && (
            <div className={styles.Inactive}>
              <InactiveBlock />
            </div>
          )}
        </PageContainer>
      </header>
      <PageContainer className={styles.ContentBlock}>
        <OnlineSections experience={experience} introClass={styles.Intro} />
      </PageContainer>
      <TavendiLiveBanner />
      <OtherExperiences />
      {!isInactive && <OnlineMobileFooter experience={experience} />}
    </>
  );
}
