import clsx from 'clsx';
import { useEffect, useState } from 'react';
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { settings } from 'core/settings';
import type { PageSubject } from 'modules/experience/page-subject';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { ShareIcon } from 'modules/icons/components/ShareIcon';
import { formatCityName } from 'modules/places/display-names';
import { shareLink } from 'modules/ui/components/sharing/share-link';
import { FavoritesButton } from '../card/FavoritesButton';
import styles from './ExperienceHeaderButtons.module.css';

/** So far the picture is what one sees behind the bar. */
const PICTURE = 150;

/** The app's own bar over the page: back, share, save. */
export const ExperienceHeaderButtons = IncludeOnPlatforms(['app'])(({ experience, city }: PageSubject) => {
  const { t } = useTranslation();
  const { pathname } = useLocation();
  const [isScrolled, setIsScrolled] = useState(false);
  useEffect(() => {
    const read = () => setIsScrolled(window.scrollY > PICTURE);
    window.addEventListener('scroll', read, { passive: true });
    return () => window.removeEventListener('scroll', read);
  }, []);
  const share = () => {
    const message = t('ExperiencePage.shareDescription', { city: formatCityName(city) });
    shareLink({
      message,
      subject: message,
      url: settings.productOrigin + pathname,
      chooserTitle: t('ExperiencePage.shareTitle'),
      analyticsCategory: 'Experience Page',
    });
  };
  return (
    <div className={clsx(styles.ExperienceHeaderButtons, isScrolled && styles['ExperienceHeaderButtons--scrolled'])}>
      <button
        type="button"
        className={styles.Button}
        aria-label={t('UserEnvironment.Common.back')}
        onClick={() => browserHistory.goBack()}
      >
        <ChevronIcon direction="left" width={9} height={15} />
      </button>
      <p className={styles.Title}>{experience.title}</p>
      <button type="button" className={styles.Button} aria-label={t('Common.Labels.share')} onClick={share}>
        <ShareIcon width={30} height={30} />
      </button>
      <FavoritesButton className={styles.Button} experienceId={experience.id} analyticsCategory="Experience page" />
    </div>
  );
});
