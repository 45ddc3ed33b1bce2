/*
 * Stacks four blocks for family searches: a hero photo, the selling points, an explanation with a
 * rosette, and a list of featured experiences. The blocks take no props and share no state here;
 * the hero reads the city from FiltersStore, and the last block gets its list from useFamilyList.
 * The selling points take another form on mobile, and the featured block disappears when loading
 * ends with nothing to show.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import { pageSettings } from 'core/settings/pages';
import { useFluxStore } from 'core/store/bindings';
import { HERO_IMAGE_SIZES } from 'modules/discovery/hero-image-sizes';
import { OriginalsItem } from 'modules/experience/components/card/OriginalsItem';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { formatCityName } from 'modules/places/display-names';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { WordsOnPhoto } from 'modules/ui/components/pictures/WordsOnPhoto';
import { Strong } from 'modules/ui/components/text/Strong';
import { useBreakpoint } from 'modules/ui/responsive';
import { BlockTitle } from '../text/BlockTitle';
import styles from './FamilyFriendlySection.module.css';
import { FamilyPoints } from './FamilyPoints';
import { TravelTrendRosette } from './TravelTrendRosette';
import { useFamilyList } from './use-family-list';

/** Greets families who search in a city that has tours made for them. */
export default function FamilyFriendlySection() {
  return (
    <section>
      <FamilyFriendlyHero />
      <FamilyFriendlyUspBlock />
      <FamilyFriendlyExplanation />
      <FamilyFriendlyFeatured />
    </section>
  );
}

function FamilyFriendlyHero() {
  const { t } = useTranslation();
  // Read through the store binding, so the subline follows when another city is searched.
  const city = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getFilters().city);
  // One entry per breakpoint, used twice below: as the size of the photo on the page and, with the
  // crop, in the options for the picture. Both have to come from the same entry to keep the same
  // proportions.
  const size = HERO_IMAGE_SIZES[useBreakpoint()];
  return (
    <WordsOnPhoto
      className={styles.Hero}
      photo={{
        ...size,
        src: pageSettings.familyHeader,
        options: { ...size, crop: 'fill' },
        alt: 'Tavendi Family Friendly: Make your kids feel really special',
      }}
    >
      <PageContainer>
        <h1 className={styles.Headline}>{t('SearchPage.FamilyFriendly.heroHeadline')}</h1>
        <h2 className={styles.Subline}>{t('SearchPage.FamilyFriendly.heroSubline', { city: formatCityName(city) })}</h2>
      </PageContainer>
    </WordsOnPhoto>
  );
}

function FamilyFriendlyUspBlock() {
  const { t } = useTranslation();
  // There is no room for the points themselves here, so a link opens them at an address of their
  // own, with modal set in the navigation state. The hook runs on each render before the branch,
  // which keeps the order of hooks the same for both layouts.
  if (useIsMobile()) {
    return (
      <PageContainer className={styles.Block}>
        <NavigationButton className={styles.UspLink} to={{ pathname: '/family-friendly-modal/', state: { modal: true } }}>
          <h3 className={styles.UspTitle}>{t('FamilyFriendly.USP.header')}</h3>
          <span>{t('FamilyFriendly.USP.text')}</span>
          <span className={styles.LearnMore}>
            {t('FamilyFriendly.USP.learnMore')} <ChevronIcon width={7} height={12} />
          </span>
        </NavigationButton>
      </PageContainer>
    );
  }
  // FamilyPoints brings its own list, so the wrapper here only places it.
  return (
    <PageContainer className={styles.Block}>
      <BlockTitle>{t('SearchPage.FamilyFriendly.uspHeadline')}</BlockTitle>
      <div className={styles.Points}>
        <FamilyPoints />
      </div>
    </PageContainer>
  );
}

function FamilyFriendlyExplanation() {
  const { t } = useTranslation();
  return (
    <PageContainer className={styles.Explanation}>
      <div>
        <BlockTitle className={styles.ExplanationTitle}>{t('SearchPage.FamilyFriendly.explanationHeader')}</BlockTitle>
        <p>{t('SearchPage.FamilyFriendly.explanationText')}</p>
      </div>
      <TravelTrendRosette className={styles.Rosette} />
    </PageContainer>
  );
}

function FamilyFriendlyFeatured() {
  const { t, rich } = useTranslation();
  const list = useFamilyList();
  // No list yet counts as loading too: useFamilyList asks for it only after the first render, so
  // there is nothing to read before that.
  const isLoading = !list || list.status === LOADING_STATUS.LOADING;
  // Hides the block only once loading is over. While it lasts, the headings stand above an empty
  // list; a finished list with no data or with zero entries takes them away again.
  if (!isLoading && !list.data?.length) return null;
  // The subline is one translated sentence; rich puts the bold words in at its forFree
  // placeholder, so translators decide where they stand.
  return (
    <PageContainer className={styles.Block}>
      <BlockTitle className={styles.FeaturedTitle}>{t('SearchPage.FamilyFriendly.featuredHeader')}</BlockTitle>
      <h3 className={styles.FeaturedSubLine}>
        {rich('SearchPage.FamilyFriendly.featuredSubLine', {
          forFree: <Strong>{t('SearchPage.FamilyFriendly.forFree')}</Strong>,
        })}
      </h3>
      <ul className={styles.Featured}>
        {list?.data?.map((experience) => (
          <OriginalsItem key={experience.id} className={styles.FeaturedItem} experience={experience} />
        ))}
      </ul>
    </PageContainer>
  );
}
