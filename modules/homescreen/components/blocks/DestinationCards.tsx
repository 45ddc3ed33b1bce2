/*
 * Draws a row of up to ten country cards from the editors' destination articles. The article's uid
 * is what ties everything together: its slug gives the display name, the link and the match
 * against the approved locations, from which the picture comes. Loaded shows the skeleton row in
 * the meantime, and nothing takes its place when there are no articles.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTravelSafelyArticles } from 'core/content/use-travel-safely-articles';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { ContentDocument, RichText, TravelSafelyData } from 'core/records/content';
import { useFluxStore } from 'core/store/bindings';
import { capitalized } from 'core/text/capitalized';
import { slugify } from 'core/text/slugify';
import { Loaded } from 'modules/page/components/Loaded';
import { formatCountryName } from 'modules/places/display-names';
import { placePicture } from 'modules/places/place-picture';
import { Link } from 'modules/ui/components/buttons/Link';
import { Section } from 'modules/ui/components/layout/Section';
import { CardRow } from 'modules/ui/components/pictures/CardRow';
import { platformTests } from 'platform/device';
import { StoryRowSkeleton } from './SafetyArticleCards';
import { StoryCard } from './StoryCard';
import styles from './DestinationCards.module.css';

/** The countries that editors recommend, with what holds there at present. */
export function DestinationCards() {
  const { t } = useTranslation();
  return (
    <Section title={t('Homepage.DestinationCards.title')}>
      <Loaded from={useTravelSafelyArticles('destination')} skeleton={<StoryRowSkeleton />} empty={null}>
        {(destinations) => (
          <CardRow>
            {destinations.slice(0, 10).map((destination) => (
              <DestinationCard key={destination.uid} destination={destination} />
            ))}
          </CardRow>
        )}
      </Loaded>
    </Section>
  );
}

/**
 * Kept outside the component because it needs nothing from a card: every card reports the same
 * label, without the country.
 */
const report = () => Analytics.track(window.currentPageCategory, 'Click', 'Top 10 destination card');

function DestinationCard({ destination: { uid, data } }: { destination: ContentDocument<TravelSafelyData> }) {
  const { t } = useTranslation();
  // The same slug is used for the name, for the address and for finding the picture, so a uid that
  // does not slugify to a country's name finds no picture and links elsewhere.
  const country = slugify(uid);
  const name = formatCountryName(country);
  // Both sides are compared as slugs, since the store holds country names. The first location in
  // the country supplies the picture, and without a match the result is undefined.
  const image = useFluxStore(
    ['LocationsStore'],
    (flux) =>
      flux
        .store('LocationsStore')
        .getApprovedLocations()
        .data.find((location) => slugify(location.country) === country)?.image,
  );
  // Only the first block of the body is looked at. Each step may be absent, and the status
  // paragraph is then left out while the intro still shows.
  const status = data.body?.[0]?.primary?.status as RichText | undefined;
  return (
    <StoryCard
      image={placePicture(image)}
      alt={name}
      title={capitalized(name)}
      link={
        <Link to={`${platformTests.isAppBuild() ? '/s' : '/experiences'}/${country}/`} onClick={report}>
          {t('Homepage.DestinationCard.link', { destination: name })}
        </Link>
      }
    >
      {status?.[0] && (
        <p>
          <b className={styles.Status}>{withColon(t('Homepage.DestinationCard.covidStatus'))}</b> {status[0].text}
        </p>
      )}
      <p>{data.intro}</p>
    </StoryCard>
  );
}
