/*
 * Shows the hosts of `HOST_STORIES` as cards in a carousel and tracks both their appearance and
 * clicks on them. Each card watches its own list item and links to the host's page under the
 * current language.
 */
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import { withLanguagePrefix } from 'core/navigation/paths';
import { getHelloGreet } from 'modules/places/greetings';
import { HOST_STORIES, type HostStory } from 'modules/recruitment/host-stories';
import { Link } from 'modules/ui/components/buttons/Link';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { PictureTile } from 'modules/ui/components/pictures/PictureTile';
import styles from './HostStoriesCarousel.module.css';

/**
 * The category is read from the window at the moment of the event, not when the module loads.
 */
const report = (action: string, { id }: HostStory) => Analytics.track(window.currentPageCategory, action, id);
const SIZE = { width: 286, height: 380 };

/** Hosts who introduce themselves. */
export const HostStoriesCarousel = () => (
  <Carousel className={styles.Cards}>
    {HOST_STORIES.map((host) => (
      <PremiumHostCard key={host.id} host={host} />
    ))}
  </Carousel>
);

function PremiumHostCard({ host }: { host: HostStory }) {
  const { t, language } = useTranslation();
  // The margin reaches 100 pixels beyond the top and sides and 500 below, so a card is reported
  // shortly before it can really be seen. `triggerOnce` keeps scrolling back and forth from
  // reporting it again.
  const [watch, isSeen] = useInView({ rootMargin: '100px 100px 500px', triggerOnce: true });
  // The hosts are constants of a module, so `host` stays the same object and rerenders don't
  // repeat the report.
  useEffect(() => {
    if (isSeen) report('Host visible', host);
  }, [isSeen, host]);
  return (
    <li ref={watch}>
      <PictureTile as="article" {...SIZE} gravity="face" src={host.photo} alt={`Host ${host.fullName}`} className={styles.Card}>
        <p>
          {getHelloGreet()}, {t('HostCard.Text.iAm')}
        </p>
        <h3 className={styles.Name}>
          <Link
            to={withLanguagePrefix(`/host/${host.pretty_url || host.id}/`, language)}
            onClick={() => report('Host slider click', host)}
          >
            {host.firstName}, {host.personal_title}
          </Link>
        </h3>
        <p className={styles.More} aria-hidden>
          {t('ExperiencePage.Host.moreAboutMe')}
        </p>
      </PictureTile>
    </li>
  );
}
