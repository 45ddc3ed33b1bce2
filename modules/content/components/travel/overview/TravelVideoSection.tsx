/*
 * Shows the travel film under a heading, in one of two forms picked by the platform. An app build
 * gets a still picture that links to the video's own address, any other build gets a player in an
 * iframe. Both read the same page settings but different fields, so a change of film has to reach
 * both.
 */
import clsx from 'clsx';
import { withQueryValues } from 'core/http/address';
import { useTranslation } from 'core/i18n/use-translation';
import { pageSettings } from 'core/settings/pages';
import { serviceSettings } from 'core/settings/services';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { pictureUrl } from 'modules/ui/components/pictures/cloudinary-url';
import { PlayMark } from 'modules/ui/components/video/PlayMark';
import { platformTests } from 'platform/device';
import styles from './TravelVideoSection.module.css';

/** The film as a picture of its tenth second, which opens it. */
function OpensVideo() {
  const { t } = useTranslation();
  // With .jpg after the video's address Cloudinary delivers a frame, and so_10 takes it ten
  // seconds in.
  const still = pictureUrl(`${pageSettings.travelTips.video}.jpg`, {
    width: 850,
    height: 450,
    crop: 'fill',
    quality: 'auto',
    raw: 'so_10',
  });
  return (
    <Link to={{ pathname: '/travel-safely/video/', state: { modal: true } }} className={styles.Link}>
      <img src={still} alt="" width={800} height={450} className={styles.VideoScreen} />
      <PlayMark className={styles.PlayIcon} />
      <span className={styles.See}>{t('TravelSafely.Video.see')}</span>
    </Link>
  );
}

function Player() {
  const { language } = useTranslation();
  const { film } = pageSettings.travelTips;
  // Captions are switched on from the start and prefer the language the site is shown in.
  const address = withQueryValues(serviceSettings.placeFilms.player + film, {
    cc_lang_pref: language,
    cc_load_policy: 1,
    modestbranding: 1,
  });
  // Lazy loading puts off fetching the player until the reader scrolls near it.
  return <iframe title="Video" src={address} loading="lazy" allow="fullscreen" className={styles.YoutubeVideo} />;
}

/** What to think of before a trip, in a film: in the page itself, in the app over it. */
export function TravelVideoSection({ centered = false }: { centered?: boolean }) {
  const { t, rich } = useTranslation();
  // The highlighted words are a translation of their own, so each language places them in its
  // title.
  const trip = <span className={styles.Highlighted}>{t('TravelSafely.Video.trip')}</span>;
  return (
    <PageContainer component="section" className={clsx(styles.VideoSection, centered && styles.VideoSectionCenter)}>
      <div>
        <p className={styles.Intro}>{t('TravelSafely.Video.subtitle')}</p>
        <h2 className={styles.Title}>{rich('TravelSafely.Video.title', { trip })}</h2>
      </div>
      {platformTests.isAppBuild() ? <OpensVideo /> : <Player />}
    </PageContainer>
  );
}
