import clsx from 'clsx';
import { Fragment, lazy, memo, Suspense, type ReactNode } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useInView } from 'core/browser/use-in-view';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import { ExperienceCard, type ExperienceCardProps } from 'modules/experience/components/card/ExperienceCard';
import { platformTests } from 'platform/device';
import styles from './SearchResultsList.module.css';

/** The app's own. */
const ShowNearbyBanner = lazy(() =>
  importWithRetry(() => import('../banners/ShowNearbyBanner')).then((file) => ({ default: file.ShowNearbyBanner })),
);

interface Props extends Pick<
  ExperienceCardProps,
  'nrOfAdults' | 'nrOfChildren' | 'onClick' | 'analyticsCategory' | 'preferredLanguage' | 'useAdvertisedPrice'
> {
  experiences: readonly SearchHit<Experience>[];
  /** How many results stand before this list, which goes on counting them for `onClick`. */
  nrBefore?: number;
  /** The card after which the app offers to tell what is near. */
  locationBannerIndex?: number;
  /** The list was added below what is on screen. */
  isAhead?: boolean;
}

/** Found experiences, in as many columns as there is room for. */
export const SearchResultsList = memo(function SearchResultsList(props: Props) {
  const { experiences, nrBefore = 0, isAhead, locationBannerIndex, ...card } = props;
  return (
    <ul className={styles.List}>
      {experiences.map(({ _id, _source }, index) => (
        <Fragment key={_id}>
          <Item isAhead={isAhead}>
            <ExperienceCard {...card} experience={_source} index={nrBefore + index} />
          </Item>
          {platformTests.isAppBuild() && !!locationBannerIndex && index === locationBannerIndex && (
            <li className={styles.Banner}>
              <Suspense fallback={null}>
                <ShowNearbyBanner />
              </Suspense>
            </li>
          )}
        </Fragment>
      ))}
    </ul>
  );
});

/** Lists that follow each other, as if they were one. */
export const JoinedLists = ({ children }: { children: ReactNode }) => (
  <div className={clsx(styles.List, styles.Joined)}>{children}</div>
);

/**
 * A card that was added far below waits until it is near: the browser alone would begin with a dozen at once. All others
 * are laid out at once, so that the page has its height, and are left out of the drawing from then on while they are far.
 */
function Item({ isAhead, children }: { isAhead?: boolean; children: ReactNode }) {
  const [watch, isReached] = useInView({ rootMargin: isAhead ? '1000000px 0px 600px' : '1000000px', triggerOnce: true });
  return (
    <li ref={watch} className={clsx(styles.SearchResultsItem, isReached ? styles.Settled : isAhead && styles.Waiting)}>
      {children}
    </li>
  );
}
