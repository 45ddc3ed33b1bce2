/*
 * Lists the centrally designed tours of a host as cards that link to their detail pages. The
 * itineraries come from useItineraries and pass through Loaded, which is also given the note for
 * an empty list. A card draws on two parts of the itinerary: the Tavendi proposition for title and
 * photos, and the itinerary's own details for duration and host criteria. Clicks on the link are
 * reported to analytics as the visitor leaves for the detail page.
 */
import { Analytics } from 'core/analytics/analytics';
import type { Itinerary } from 'core/records/itinerary';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { shorten } from 'modules/listings/itinerary-texts';
import { useItineraries } from 'modules/listings/use-itineraries';
import { Loaded } from 'modules/page/components/Loaded';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Card } from 'modules/ui/components/layout/Card';
import { EmptyNote } from 'modules/ui/components/layout/EmptyNote';
import { Section } from 'modules/ui/components/layout/Section';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { Image } from 'modules/ui/components/pictures/Image';
import { ItineraryFacts } from '../itinerary/ItineraryFacts';
import cards from './Cards.module.css';
import styles from './OriginalsSection.module.css';

/** The centrally designed tours that the host leads. */
export const OriginalsSection = () => (
  <Section title="Your Tavendi Originals Experiences">
    <OriginalsMigrationWarning />
    <Loaded
      from={useItineraries()}
      empty={<EmptyNote>You are currently not connected to any Tavendi Originals Experiences.</EmptyNote>}
    >
      {(itineraries) => (
        <ul className={cards.Grid}>
          {itineraries.map((itinerary) => (
            <OriginalsCard key={`originals-card-${itinerary.itineraryId}`} itinerary={itinerary} />
          ))}
        </ul>
      )}
    </Loaded>
  </Section>
);

/**
 * Stands outside Loaded in the section, so it appears whatever the state of the request, and also
 * explains an empty or short list.
 */
const OriginalsMigrationWarning = () => (
  <p className={styles.Warning}>
    <WarningIcon className={styles.WarningIcon} />
    <span>
      We are currently in the process of migrating all Tavendi Originals experiences to this new environment. In the meantime,
      this page may display an empty or incomplete list of the Tavendi Originals experiences that you host.
    </span>
  </p>
);

/**
 * Spread twice into the image, once as its size on the page and once into the crop options, so
 * that both keep the same proportions. Change the numbers here rather than in either place.
 */
const PICTURE = { width: 104, height: 144 };

/**
 * The heading shows the title after shorten, while the link's aria-label carries it in full, so
 * that links with the same visible text can be told apart by screen readers.
 */
function OriginalsCard({ itinerary: { itineraryId, hosts, details, propositions } }: { itinerary: Itinerary }) {
  // The proposition's details are renamed to offer because the itinerary has a details object too,
  // and both are needed below.
  const { title, details: offer } = propositions.tavendi;
  // Assumes that the host reading the page is among hosts. Four hosts give "Offered by you & 3
  // other locals", two give "& 1 other local", and one leaves just "Offered by you". At most two
  // faces are drawn, however many hosts there are.
  const others = hosts.length - 1;
  return (
    <Card as="li" noHover className={cards.Card}>
      <Image
        loading="lazy"
        src={offer.photos[0]?.url}
        {...PICTURE}
        options={{ ...PICTURE, crop: 'fill' }}
        className={cards.Picture}
      />
      <div>
        <h3 className={cards.Title}>{shorten(title)}</h3>
        <p className={styles.Hosts}>
          <span className={styles.Faces}>
            {hosts.slice(0, 2).map(({ accountId, photo }) => (
              <Avatar key={accountId} url={photo} size={40} />
            ))}
          </span>
          Offered by you{others > 0 && ` & ${others} other ${others === 1 ? 'local' : 'locals'}`}
        </p>
      </div>
      <div className={styles.Facts}>
        <ItineraryFacts duration={details.duration} hostCriteria={details.hostCriteria} />
        <LinkButton
          size="S"
          invertedBorder
          aria-label={`View experience details: ${title}`}
          to={`/host/experiences/${itineraryId}/`}
          onClick={() => Analytics.track('Host experiences', 'Click', 'View experience details')}
        >
          View experience details
        </LinkButton>
      </div>
    </Card>
  );
}
