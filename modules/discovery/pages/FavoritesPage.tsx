/*
 * Lists the experiences a guest has saved, or explains how to save one and suggests destinations.
 * The favorites come from a shared hook together with their loading state, from which the page
 * derives whether loading failed or nothing is saved. Entries without a title are left out, and
 * the others are wrapped as search hits so that the ordinary results list can show them.
 */
import { useMemo } from 'react';
import { useFocusAfterRemoval } from 'core/browser/use-focus-after-removal';
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import type { FavoriteExperience } from 'modules/favorites/favorites-state';
import { useFavorites } from 'modules/favorites/use-favorites';
import { Loaded } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { useHeadingId } from 'modules/page/components/PageBody';
import { Notice } from 'modules/ui/components/layout/Notice';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { TopDestinations } from '../components/places/TopDestinations';
import { OtherResultsList } from '../components/results/OtherResultsList';
import { ResultsSkeleton } from '../components/results/ResultsSkeleton';
import styles from './FavoritesPage.module.css';

/** One that was saved a moment ago has no title yet. */
const isWhole = (experience: FavoriteExperience): experience is Experience => !!experience.title;
/**
 * The results list expects the shape of a search hit, with the record under _source.
 */
const toHit = (experience: Experience): SearchHit<Experience> => ({ _id: experience.id, _source: experience });

/** What the guest saved, or how to save something. */
export default function FavoritesPage() {
  const { t } = useTranslation();
  const headingId = useHeadingId();
  const { favorites, loading, load } = useFavorites();
  // Rebuilt only when the favorites change, so other renders hand the list the same array.
  const hits = useMemo(() => favorites.filter(isWhole).map(toHit), [favorites]);
  // Counts the cards shown rather than the favorites, so an entry still without a title does not
  // matter here.
  useFocusAfterRemoval(hits.length);
  // A negative status means failure, and it counts only once loading is over.
  const hasFailed = !loading && load.status < 0;
  // Tests all favorites, not the hits: a guest whose single favorite has no title yet is not told
  // that nothing is saved. A failed load does not count as empty either.
  const isEmpty = !loading && !hasFailed && !favorites.length;
  const heading = t(isEmpty ? 'Favorites.Overview.EmptyTitle' : 'Favorites.Overview.title');
  // The heading here is left out when nothing is saved, because NothingSaved brings its own h1
  // from the same heading hook; rendering both would give the page two main headings.
  return (
    <Page column="none" title={heading} className={styles.FavoritesPage}>
      <PageContainer>
        {!isEmpty && (
          <h1 id={headingId} className={styles.Heading}>
            {heading}
          </h1>
        )}
        <Loaded from={load} skeleton={<ResultsSkeleton count={3} />} empty={<NothingSaved />}>
          {() => (
            <OtherResultsList
              searchResults={hits}
              searchCity="favorites"
              analyticsCategory="Favorites page"
              nrOfAdults={4}
              nrOfChildren={0}
            />
          )}
        </Loaded>
      </PageContainer>
      {isEmpty && <TopDestinations noSeeAll />}
    </Page>
  );
}

/**
 * Stands in for the list when there is nothing to show, with a button that leads to the search in
 * the current language.
 */
function NothingSaved() {
  const { t } = useTranslation();
  const start = <LinkButton to={withCurrentLanguagePrefix('/s/')}>{t('Common.Button.startExploring')}</LinkButton>;
  return (
    <Notice drawing="heart" actions={start}>
      <h1 id={useHeadingId()}>{t('Favorites.Overview.EmptyTitle')}</h1>
      <p className={styles.HowToSave}>{t('Favorites.Overview.emptyText')}</p>
    </Notice>
  );
}
