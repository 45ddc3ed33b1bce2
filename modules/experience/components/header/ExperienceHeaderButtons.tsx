/*
 * Gives the app a header bar with the experience's title, and a share action that hands a
 * translated message and the page's address to shareLink.
 */
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { settings } from 'core/settings';
import type { PageSubject } from 'modules/experience/page-subject';
import { formatCityName } from 'modules/places/display-names';
import { shareLink } from 'modules/ui/components/sharing/share-link';
import { HeaderBar } from './HeaderBar';

/** The app's own bar over the page. */
export const ExperienceHeaderButtons = IncludeOnPlatforms(['app'])(({ experience, city }: PageSubject) => {
  const { t } = useTranslation();
  const { pathname } = useLocation();
  const share = () => {
    const message = t('ExperiencePage.shareDescription', { city: formatCityName(city) });
    // The address is built from the configured origin and the path alone, so a query such as a
    // chosen date is not shared.
    shareLink({
      message,
      subject: message,
      url: settings.productOrigin + pathname,
      chooserTitle: t('ExperiencePage.shareTitle'),
      analyticsCategory: 'Experience Page',
    });
  };
  return <HeaderBar title={experience.title} experienceId={experience.id} share={share} />;
});
