/*
 * Draws a review card whose host name is a link and whose footer names the reviewed experience.
 * The plain host name and its address become a link that is handed to the compact card in place of
 * text; the remaining props pass through as they are. Without an experience address the footer
 * shows the title as plain text, and there is no click to track.
 */
import type { ComponentProps } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { withLanguagePrefix } from 'core/navigation/paths';
import { CompactReviewCard } from 'modules/experience/components/card/CompactReviewCard';
import { Link } from 'modules/ui/components/buttons/Link';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import { platformTests } from 'platform/device';
import styles from './SearchReviewCard.module.css';

/**
 * The two props left out are filled in here: the host name is asked for as plain text instead, and
 * the children are the footer.
 */
interface Props extends Omit<ComponentProps<typeof CompactReviewCard>, 'hostName' | 'children'> {
  hostName: string;
  hostUrl: string;
  experienceTitle: string;
  /** Without one, the title leads nowhere. */
  experienceUrl?: string;
}

/** What a guest said about one of the results, with the ways to its host and to itself. */
export function SearchReviewCard({ hostName, hostUrl, experienceTitle, experienceUrl, ...review }: Props) {
  const { language } = useTranslation();
  // On wide web windows the experience opens in a new tab and the results stay open; on phones and
  // in builds other than web it opens in place.
  const isBesideList = !useIsMobile() && platformTests.isWebBuild();
  const report = () =>
    trackEvent(
      { type: 'click', subject: 'review experience url', value: { experienceUrl }, valueString: String(experienceUrl) },
      { action: 'Review link click', label: experienceUrl },
    );
  const host = (
    <NavigationButton className={styles.LocalLink} to={`/host/${hostUrl}/`}>
      {hostName}
    </NavigationButton>
  );
  return (
    <CompactReviewCard {...review} hostName={host}>
      <footer className={styles.Footer}>
        {experienceUrl ? (
          <Link
            className={styles.ExperienceLink}
            to={withLanguagePrefix(`/experience/${experienceUrl}/`, language)}
            target={isBesideList ? '_blank' : undefined}
            onClick={report}
          >
            {experienceTitle}
          </Link>
        ) : (
          <span className={styles.ExperienceLink}>{experienceTitle}</span>
        )}
      </footer>
    </CompactReviewCard>
  );
}
