/*
 * Asks for the top destinations when it mounts and draws whatever LocationsStore holds under a
 * block title. The answer does not come back to the caller of the fetch: the component reads
 * status and data from the store. Loaded then chooses between the skeleton, a retry and the
 * carousel.
 */
import { useEffect, useMemo } from 'react';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { useFluxStore } from 'core/store/bindings';
import { fromTopDestination } from 'modules/discovery/destination-tile';
import { Loaded } from 'modules/page/components/Loaded';
import { Link } from 'modules/ui/components/buttons/Link';
import { platformTests } from 'platform/device';
import { BlockTitle } from '../text/BlockTitle';
import { CityCarousel } from './CityCarousel';
import { PlacesSkeleton } from './PlacesSkeleton';
import styles from './PopularDestinations.module.css';

/**
 * `void` makes this return undefined. React takes an effect's return value for a cleanup function,
 * so a promise must not get through. The same function serves as the retry.
 */
const fetchTopDestinations = () => void hub.flux.actions.locations.fetchTopDestinations();

/** Where most guests go. */
export function PopularDestinations({ noSeeAll }: { noSeeAll?: boolean }) {
  const { t } = useTranslation();
  const { status, data } = useFluxStore(['LocationsStore'], (flux) => flux.store('LocationsStore').getTopDestinations());
  // Keeps the same tile objects while the store's data is the same, which lets the memoized tiles
  // of CityCarousel skip renders.
  const tiles = useMemo(() => data.map(fromTopDestination), [data]);
  useEffect(fetchTopDestinations, []);
  return (
    <>
      <BlockTitle>{t('UserEnvironment.TopDestinations.popularDestinations')}</BlockTitle>
      <Loaded from={{ status, data: tiles }} retry={fetchTopDestinations} skeleton={<PlacesSkeleton />} empty={null}>
        {(destinations) => (
          <>
            <CityCarousel destinations={destinations} ignoreFilters />
            {platformTests.isWebBuild() && !noSeeAll && (
              <Link className={styles.SeeAll} to={withCurrentLanguagePrefix('/experiences/')}>
                {t('UserEnvironment.Experiences.allThingsToDo')} &gt;
              </Link>
            )}
          </>
        )}
      </Loaded>
    </>
  );
}
