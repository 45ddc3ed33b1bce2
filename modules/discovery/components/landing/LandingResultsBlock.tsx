/*
 * Renders a titled list of results in two parts, so that the host slider can stand between them.
 * Both parts share the same list settings, while the slider gets all experiences and is told
 * whether more results follow. A link to all results closes the block if it has been given a
 * title.
 */
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import type { HeaderTitle } from 'modules/discovery/landing-title';
import type { Party } from 'modules/experience/use-price-per-person';
import type { SearchFilters } from 'modules/search/search-filters';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { SearchResultsList } from '../results/SearchResultsList';
import { BlockTitle } from '../text/BlockTitle';
import { LandingHostSlider } from './LandingHostSlider';
import styles from './LandingResultsBlock.module.css';

/**
 * With 9 experiences, 6 stand above the hosts and 3 below. With 6 or fewer the second part is left
 * out.
 */
const BEFORE_HOSTS = 6;

interface Props extends Party {
  experiences: readonly SearchHit<Experience>[];
  filters: SearchFilters;
  title: HeaderTitle;
  /** Shows the hosts between the results. */
  showHostsBlock?: boolean;
  /** Of the way to all results; there is none without it. */
  seeAllTitle?: string;
}

/** The results of a landing page, at the price that is advertised. */
export function LandingResultsBlock({ experiences, filters, title, showHostsBlock, seeAllTitle, ...party }: Props) {
  // The link to all results is this path with the first "experiences" replaced, so
  // /experiences/italy/ leads to /s/italy/. Query parameters are not part of the pathname and are
  // dropped.
  const { pathname } = useLocation();
  // The party is spread first, so it can't override the advertised price.
  const list = { ...party, useAdvertisedPrice: true, analyticsCategory: 'Landing page' };
  const rest = experiences.slice(BEFORE_HOSTS);
  return (
    <>
      <PageContainer component="section" className={styles.Results}>
        <BlockTitle data-translatekey={title.translateKey}>{title.text}</BlockTitle>
        <SearchResultsList {...list} experiences={experiences.slice(0, BEFORE_HOSTS)} />
      </PageContainer>
      {showHostsBlock && <LandingHostSlider experiences={experiences} filters={filters} hasMoreResultsBelow={rest.length > 0} />}
      {rest.length > 0 && (
        <PageContainer className={styles.Rest}>
          <SearchResultsList {...list} experiences={rest} />
        </PageContainer>
      )}
      {seeAllTitle && (
        <p className={styles.SeeAll}>
          <LinkButton invertedBorder rel="nofollow" to={pathname.replace('experiences', 's')}>
            {seeAllTitle}
          </LinkButton>
        </p>
      )}
    </>
  );
}
