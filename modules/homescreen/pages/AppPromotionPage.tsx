/*
 * Presents the phone app on one static page: a photo with the title, a pitch with store badges and
 * screenshots, guests' quotes and a download block. Nothing is loaded as data here; the texts and
 * quotes are constants in the code. Blocks written in English are marked with their language,
 * since the page around them may be in another one.
 */
import { Analytics } from 'core/analytics/analytics';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { Page } from 'modules/page/components/Page';
import { AppDownloadBlock } from 'modules/ui/components/app/AppDownloadBlock';
import { AppStoreBadge, PlayStoreBadge } from 'modules/ui/components/app/StoreBadges';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import { WordsOnPhoto } from 'modules/ui/components/pictures/WordsOnPhoto';
import { SectionHeader } from 'modules/ui/components/text/SectionHeader';
import { APP_SCREEN, AppPageHead } from '../components/AppPageHead';
import styles from './AppPromotionPage.module.css';

/** What the phone app is good for. Apart from the title, it tells so in English. */
export default function AppPromotionPage() {
  return (
    <Page column="none" className={styles.AppPromotionPage}>
      <AppPageHead />
      <PromoImage />
      <LeadBlock />
      <Reviews />
      <AppDownloadBlock page="App" />
    </Page>
  );
}

/**
 * The photo is the first large thing on the page, hence its high fetch priority, while the
 * pictures further down load lazily. The title follows the guest's language and the subtitle
 * doesn't, so the language mark sits on the subtitle alone.
 */
function PromoImage() {
  const { t } = useTranslation();
  return (
    <WordsOnPhoto
      as="section"
      className={styles.PromoImage}
      photo={{
        src: `${settings.pictures}website/promo/lisbon-skyline`,
        fetchPriority: 'high',
        options: { width: 1600, height: 500, crop: 'fill' },
      }}
    >
      <PageContainer>
        <h1 className={styles.Title}>{t('AppPage.MainTitle')}</h1>
        <p lang="en" className={styles.Subtitle}>
          The local guide with travel tips from trusted locals and unique experiences
        </p>
      </PageContainer>
    </WordsOnPhoto>
  );
}

/**
 * Each number ends a picture's name, from screenshot-1 to screenshot-4, and is its key as well.
 */
const SCREENS = [1, 2, 3, 4];
/**
 * Used twice for each screenshot: to ask for a picture cropped to this size, and to give the
 * element the same size, so that its space is kept before the picture arrives.
 */
const SCREEN = { width: 230, height: 408 };
/**
 * Gives back a handler, so calling it while rendering tracks nothing; the event goes out when the
 * badge is pressed. 'AppStore' is reported as "Download app AppStore".
 */
const report = (store: string) => () => Analytics.track('App', 'Click', `Download app ${store}`);

/**
 * The screenshots are left out on mobile rather than hidden by styles, so they aren't fetched
 * there. They have an empty alt because they are decoration beside the text.
 */
function LeadBlock() {
  return (
    <PageContainer component="section" lang="en">
      <SectionHeader>Local hosts share their tips for food and things to do in more than 50 countries</SectionHeader>
      <p className={styles.Lead}>
        Don’t search for things to do and good food by yourself: ask trusted locals, in your own city or where you’ve always
        wanted to go. Find attractions off the beaten track, and get to know people in Europe and Asia who show you what life
        there is really like. Have dinner at a local’s home, follow somebody to the gems that no map shows, or join in with what
        the neighbors do.
      </p>
      <div className={styles.Badges}>
        <PlayStoreBadge onClick={report('PlayStore')} />
        <AppStoreBadge onClick={report('AppStore')} />
      </div>
      {!useIsMobile() && (
        <div className={styles.Screens}>
          {SCREENS.map((number) => (
            <Image
              key={number}
              loading="lazy"
              src={`${settings.pictures}website/app/screenshot-${number}`}
              alt=""
              options={{ ...SCREEN, crop: 'fill' }}
              {...SCREEN}
            />
          ))}
        </div>
      )}
    </PageContainer>
  );
}

/**
 * The author is the key in the list below, so no two quotes may share one.
 */
const REVIEWS = [
  {
    text: "We landed at noon and had a table at Paolo's by seven. He even sent us the tram that stops at his door.",
    author: 'Guest Hannah',
  },
  {
    text: 'I changed the meeting point twice from the back of a taxi. Our host just moved with us, and the food tour was the best afternoon of the whole trip.',
    author: 'Guest Marek',
  },
  {
    text: 'Amara showed us her Lisbon, not the one from the postcards. We still write to each other.',
    author: 'Guest Joy',
  },
];

/**
 * The quotation marks and the dash are added here, so the texts above go without them.
 */
function Reviews() {
  return (
    <section lang="en" className={styles.Reviews}>
      <PageContainer className={styles.Columns}>
        <div>
          <SectionHeader bottomSpacing>What are guests saying?</SectionHeader>
          <ul className={styles.Quotes}>
            {REVIEWS.map(({ text, author }) => (
              <li key={author}>
                <blockquote className={styles.Quote}>“{text}”</blockquote>
                <p className={styles.Author}>— {author}</p>
              </li>
            ))}
          </ul>
        </div>
        <Image
          loading="lazy"
          className={styles.AppScreen}
          src={APP_SCREEN}
          alt="Tavendi app"
          width={260}
          height={460}
          options={{ width: 260, height: 460, crop: 'fill' }}
        />
      </PageContainer>
    </section>
  );
}
