/*
 * Shows a film about a place with its title, the hosts behind it, a description and a link to
 * matching experiences. One observer on the section drives the costly parts: once it is near, the
 * film is asked for and the faces are drawn. Words come from the answer's contentSeo where it has
 * them and from translations otherwise. The link turns the host filters into experience filters,
 * so it leads to a comparable search.
 */
import { useInView } from 'core/browser/use-in-view';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import type { HostSearchResult } from 'core/records/host';
import { PlaceFilm } from 'modules/discovery/components/landing/PlaceFilm';
import { usePlaceFilm } from 'modules/discovery/use-place-film';
import { FacePair } from 'modules/experience/components/card/FacePair';
import { sortHosts } from 'modules/experience/sort-hosts';
import { placeNameOf } from 'modules/locals/place-name';
import { compileSearchUrl } from 'modules/search/address/search-url';
import { formatLanguageName } from 'modules/search/catalogue/display-names';
import { optionsOf, toExperienceFilters, type LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { Link } from 'modules/ui/components/buttons/Link';
import styles from './LocalsVideoBlock.module.css';

interface Props {
  filterObject: LocalsSearchFilters;
  found: HostSearchResult;
}

/** Tips for the place on film, and who gave them. */
export function LocalsVideoBlock({ filterObject, found }: Props) {
  const { t } = useTranslation();
  // The margin counts the section as near from one viewport height away, above or below. With
  // triggerOnce, isNear stays true afterwards, so scrolling off does not take the film or the
  // faces away again.
  const [watch, isNear] = useInView({ rootMargin: '100% 0px', triggerOnce: true });
  const film = usePlaceFilm(isNear);
  const { videoTitle, videoTitleKeys, videoDescription, videoDescriptionKeys } = found.contentSeo;
  const location = placeNameOf(filterObject);
  // data-translatekey follows the same choice as the text: the first key of the answer's own words
  // if they are used, else the key of the default. Own words that come without a key are marked
  // with the default key too.
  return (
    <section ref={watch} className={styles.VideoBlock}>
      <h2 className={styles.Title} data-translatekey={(videoTitle && videoTitleKeys?.[0]) || 'LocalSearch.VideoBlock.tenTips'}>
        {videoTitle || t('LocalSearch.VideoBlock.tenTips', { location })}
      </h2>
      <Curators hosts={found.results.hits} isNear={isNear} />
      <div className={styles.VideoContainer}>{film && <PlaceFilm {...film} />}</div>
      <p data-translatekey={(videoDescription && videoDescriptionKeys?.[0]) || 'LocalSearch.VideoBlock.description'}>
        {videoDescription || t('LocalSearch.VideoBlock.description')}
      </p>
      <LocalsSeeAllExperiencesLink filterObject={filterObject} />
    </section>
  );
}

/** Three of the hosts, others each day. */
function Curators({ hosts: { hits, total }, isNear }: { hosts: HostSearchResult['results']['hits']; isNear: boolean }) {
  const { t } = useTranslation();
  const size = useIsMobile() ? 56 : 72;
  // Two hosts are named and the others counted, so the line is drawn from four hosts at hand
  // upwards.
  if (hits.length <= 3) return null;
  // Sorting comes before the cut, so the three can come from anywhere among the hits and not just
  // from its top.
  const curators = sortHosts({ hosts: hits.map(({ _source }) => _source) }).slice(0, 3);
  // The third face is shown but not named. It belongs to the counted rest: a total of 40 gives two
  // names and nrOfHosts 38.
  const [host1, host2] = curators.map(({ firstName, name }) => firstName || name);
  // The minimum height holds the place of the faces, so the text below does not jump when they
  // appear.
  return (
    <div className={styles.Curators}>
      <div style={{ minHeight: size }}>{isNear && <FacePair size={size} faces={curators.map(({ photo }) => ({ photo }))} />}</div>
      <p>
        <span className={styles.CuratedBy}>{t('LocalSearch.VideoBlock.curatedBy')}</span>
        <span className={styles.CuratedByHosts}>
          {t('LocalSearch.VideoBlock.curatedByHosts', { host1, host2, nrOfHosts: total - 2 })}
        </span>
      </p>
    </div>
  );
}

/** Leads to the tours that such hosts give. */
function LocalsSeeAllExperiencesLink({ filterObject }: Pick<Props, 'filterObject'>) {
  const { t } = useTranslation();
  const location = placeNameOf(filterObject);
  const { country, city, activeFilters } = toExperienceFilters(filterObject);
  // Just the first chosen language reaches the wording; with none chosen this is undefined.
  const [language] = optionsOf(filterObject.activeFilters, 'languages');
  // An option under 'other' goes before a language: with both chosen, the link speaks of family
  // friendly tours. With neither, it names the destination alone.
  const write = () => {
    if (optionsOf(filterObject.activeFilters, 'other').length > 0) {
      return t('LocalSearch.VideoBlock.CheckAllFamilyFriendlyTours', { location });
    }
    return language
      ? t('LocalSearch.VideoBlock.CheckAllToursWithLanguage', { location, language: formatLanguageName(language.name) })
      : t('LocalSearch.VideoBlock.CheckAllToursInDestination', { location });
  };
  return (
    <Link className={styles.SeeAllExperiencesLink} to={`/s${compileSearchUrl(country, city, 1, activeFilters)}`}>
      {write()}
    </Link>
  );
}
