/*
 * Draws the top destinations from LocationsStore inside a Section, which takes the title and the
 * link to everything as props. Mounting starts the fetch, and the store brings status and data
 * back to this component. The Section stands outside Loaded, so its title does not depend on the
 * status.
 */
import clsx from 'clsx';
import { useEffect, useMemo } from 'react';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { useFluxStore } from 'core/store/bindings';
import { fromTopDestination } from 'modules/discovery/destination-tile';
import { Loaded } from 'modules/page/components/Loaded';
import { Link } from 'modules/ui/components/buttons/Link';
import { Section } from 'modules/ui/components/layout/Section';
import { platformTests } from 'platform/device';
import { CityCarousel } from './CityCarousel';
import { PlacesSkeleton } from './PlacesSkeleton';
import styles from './TopDestinations.module.css';

/**
 * Lives outside the component so that the effect and the retry share it. `void` drops the action's
 * result, because an effect may return nothing but a cleanup function.
 */
const fetchTopDestinations = () => void hub.flux.actions.locations.fetchTopDestinations();

/** Where most guests go, as a section of a page. */
export function TopDestinations({ className, noSeeAll }: { className?: string; noSeeAll?: boolean }) {
  const { t } = useTranslation();
  const { status, data } = useFluxStore(['LocationsStore'], (flux) => flux.store('LocationsStore').getTopDestinations());
  const tiles = useMemo(() => data.map(fromTopDestination), [data]);
  useEffect(fetchTopDestinations, []);
  // The link appears on web builds, unless the caller turns it off, and not before there are
  // tiles. Otherwise `seeAll` is false, which React draws as nothing.
  const seeAll = platformTests.isWebBuild() && !noSeeAll && tiles.length > 0 && (
    <Link to={withCurrentLanguagePrefix('/experiences/')}>{t('UserEnvironment.Experiences.allThingsToDo')} &gt;</Link>
  );
  return (
    <Section
      className={clsx(styles.TopDestinations, className)}
      title={t('UserEnvironment.TopDestinations.popularDestinations')}
      seeAll={seeAll}
    >
      <Loaded from={{ status, data: tiles }} retry={fetchTopDestinations} skeleton={<PlacesSkeleton />} empty={null}>
        {(destinations) => <CityCarousel destinations={destinations} ignoreFilters />}
      </Loaded>
    </Section>
  );
}
