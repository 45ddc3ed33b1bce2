/*
 * Shows two blocks about a country: its cities and some of its hosts. Both receive the country as
 * addresses write it, pass that form to their queries and format it only for the headings. The
 * cities keep their heading and show a skeleton while they load, whereas the hosts take up no room
 * until there is something to show.
 */
import { searchHostsByCountry } from 'core/api/hosts';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { hasNothing } from 'core/store/load-entry';
import { LocalCard } from 'modules/discovery/components/hosts/LocalCard';
import { CityCarousel } from 'modules/discovery/components/places/CityCarousel';
import { PlacesSkeleton } from 'modules/discovery/components/places/PlacesSkeleton';
import { useLocationAreas } from 'modules/discovery/use-location-areas';
import { Loaded } from 'modules/page/components/Loaded';
import { formatCountryName } from 'modules/places/display-names';
import { Section } from 'modules/ui/components/layout/Section';
import { Carousel } from 'modules/ui/components/pictures/Carousel';

interface Props {
  /** Its name in addresses. */
  country: string;
}

export function CitiesIn({ country }: Props) {
  const { t } = useTranslation();
  return (
    <Section title={t('Common.Labels.citiesInCountry', { country: formatCountryName(country) })}>
      <Loaded from={useLocationAreas(country)} skeleton={<PlacesSkeleton />}>
        {(cities) => <CityCarousel destinations={cities} />}
      </Loaded>
    </Section>
  );
}

/**
 * The longest the row of hosts gets: of 25 hits, the first 10 are kept, in the order of the
 * search.
 */
const MOST = 10;

const hostsOfCountry = question(searchHostsByCountry);

/** Hosts of the country; nothing until they are there. */
export function DestinationLocals({ country }: Props) {
  const { t, language } = useTranslation();
  const load = useLoad(hostsOfCountry(country, language), { staleTime: Infinity });
  // Keeps the state of the load but swaps its data for the bare list, so that hasNothing and
  // Loaded both judge the shortened list and not the reply around it. Until the reply is there,
  // the optional chain leaves data undefined.
  const hosts = { ...load, data: load.data?.results.hits.hits.slice(0, MOST) };
  if (hasNothing(hosts)) return null;
  const name = formatCountryName(country);
  return (
    <Section
      title={t('OverviewPage.LocalsList.title', { destination: name })}
      subtitle={t('TravelSafely.Destination.localsText', { country: name })}
    >
      <Loaded from={hosts}>
        {(found) => (
          <Carousel>
            {found.map(({ _source: host }) => (
              <LocalCard
                key={host.id}
                image={host.photo}
                country={country}
                hostName={host.firstName || host.name}
                personalTitle={host.personal_title}
                prettyUrl={host.pretty_url}
              />
            ))}
          </Carousel>
        )}
      </Loaded>
    </Section>
  );
}
