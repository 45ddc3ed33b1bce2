/*
 * Draws one host as a card: picture, greeting, name, languages, rating and a link by which the
 * host is picked. The parent supplies the host, the link and the highlighting, and the card holds
 * no state of its own. Two questions are settled before the markup: whether the window is narrow,
 * which sets the picture size, and whether the pick opens beside the page. Where there is a film,
 * a play button over the picture leads to it.
 */
import clsx from 'clsx';
import { trackEvent } from 'core/analytics/track-event';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { useParams } from 'core/navigation/router';
import type { ExperienceHost } from 'core/records/host';
import { getReviewsText } from 'modules/experience/experience-texts';
import { hostFilm } from 'modules/experience/host-film';
import { PlayIcon } from 'modules/icons/components/PlayIcon';
import { getHelloGreet } from 'modules/places/greetings';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import { Card } from 'modules/ui/components/layout/Card';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import { Rating } from 'modules/ui/components/text/Rating';
import { platformTests } from 'platform/device';
import styles from './MeetTheLocalCard.module.css';

interface Props {
  host: ExperienceHost;
  /**
   * Country of the experience, not of the host. It selects the greeting.
   */
  country: string;
  /**
   * True while this host's face is the one chosen above the carousel. Leaving it out equals false.
   */
  highlighted?: boolean;
  /** Where the host can be chosen. */
  linksTo: string;
}

/** One of several hosts, ready to be picked. */
export function MeetTheLocalCard({ host, country, highlighted, linksTo }: Props) {
  const { t } = useTranslation();
  // Needed for the address of the film. Without the empty default, `encodeURIComponent` would turn
  // a missing id into the word "undefined".
  const { id: routeId = '' } = useParams();
  const isMobile = useIsMobile();
  const { id, firstName, photo, personal_title, spokenLanguages, host_rating, reviews_count } = host;
  // Both sizes fit the 16:9 frame: 384 by 216 exactly, 273 by 153 to within a pixel. The picture's
  // `options` get the same size as the element.
  const size = isMobile ? { width: 273, height: 153 } : { width: 384, height: 216 };
  // Only the presence of a film counts here. The button's address is built from the route id and
  // the host id, not from the film.
  const hasVideo = !!hostFilm(host);
  // In wide windows of the web build the pick opens a new tab and the list stays where it is. The
  // same flag adds the spoken hint about the new tab, so target and hint can't disagree.
  const isBesidePage = platformTests.isWebBuild() && !isMobile;
  // Leaves the click event alone, so the link still leads to its target.
  const reportPick = () => {
    trackEvent({ type: 'click', subject: 'local card', value: { hostId: id }, valueString: id });
  };
  // The rating is divided by 20 and rounded up: 80 gives 4, 81 gives 4.05 and so 5. A host without
  // a personal title gets the bare first name, as the filter drops the gap before the comma is
  // set.
  return (
    <Card noHover className={clsx(styles.MeetTheLocalCard, highlighted && styles.Highlighted)}>
      <div className={styles.Picture}>
        <AspectRatio aspectRatio="16:9">
          {(child) => (
            <LazyImage
              forceInView
              containerClass={child}
              className={styles.Photo}
              src={photo}
              alt={`host ${firstName} - ${personal_title}`}
              {...size}
              options={{ ...size, crop: 'fill', gravity: 'face' }}
            />
          )}
        </AspectRatio>
        {hasVideo && (
          <NavigationButton
            className={styles.Video}
            aria-label={`${firstName} video`}
            to={{
              pathname: `/experience/${encodeURIComponent(routeId)}/video/${encodeURIComponent(id)}/`,
              state: { modal: true },
            }}
          >
            <PlayIcon width={42} height={42} />
          </NavigationButton>
        )}
      </div>
      <div className={styles.Text}>
        <p className={styles.Greeting}>
          {getHelloGreet(country)}, {t('HostCard.Text.iAm')}
        </p>
        <h3 className={styles.Name}>{[firstName, personal_title].filter(Boolean).join(', ')}</h3>
        <p className={styles.Languages}>
          {withColon(t('ExperiencePage.ExperienceHostDetails.ISpeak'))} {spokenLanguages.join(', ')}
        </p>
        <p className={styles.Reviews}>
          <Rating rating={Math.ceil(host_rating / 20)} /> {getReviewsText(reviews_count)}
        </p>
        <LinkButton
          invertedBorder
          size="S"
          className={styles.Pick}
          to={linksTo}
          target={isBesidePage ? '_blank' : undefined}
          aria-label={`${t('ExperiencePage.Host.pickMe')} ${firstName}`}
          aria-description={isBesidePage ? t('Common.Labels.newTab') : undefined}
          onClick={reportPick}
        >
          {t('ExperiencePage.Host.pickMe')}
        </LinkButton>
      </div>
    </Card>
  );
}
