/*
 * Draws one recommended tour as a list item with picture, lowest price, a few facts and a link to
 * its recommendation page. The data comes from the host itinerary inside the recommendation, and
 * the price is worked out by getMinimumPrice. The star after "per booking" refers to the
 * PriceDisclaimer that RecommendationsSection places once below its cards.
 */
import { Analytics } from 'core/analytics/analytics';
import type { ItineraryRecommendation } from 'core/records/itinerary';
import { getMinimumPrice } from 'modules/listings/itinerary-texts';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Card } from 'modules/ui/components/layout/Card';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import { ItineraryFacts } from '../itinerary/ItineraryFacts';
import styles from './RecommendationCard.module.css';

/**
 * Serves as the size on the page and as the crop size, which keeps the two in proportion.
 */
const PICTURE = { width: 290, height: 144 };

export function RecommendationCard({ recommendation: { hostItinerary } }: { recommendation: ItineraryRecommendation }) {
  const { itineraryId, details, propositions } = hostItinerary;
  const { title, details: offer } = propositions.tavendi;
  // Picks two of the host criteria, so that the facts on the card stay short;
  // RecommendationDetails passes on the whole set.
  const { transportRequired, expertise } = details.hostCriteria;
  // Without a price the whole price block is left out, rather than showing a bare ".-". A price of
  // 120 would read "120.-".
  const price = getMinimumPrice(hostItinerary);
  return (
    <Card as="li" noHover className={styles.Card}>
      <div className={styles.Header}>
        <LazyImage
          src={offer.photos[0]?.url}
          alt="Recommondation image"
          {...PICTURE}
          options={{ ...PICTURE, crop: 'fill' }}
          className={styles.Picture}
        />
        {price && (
          <p className={styles.Price}>
            <small>Min. price</small>
            <strong>{price}.-</strong>
            <small>per booking*</small>
          </p>
        )}
      </div>
      <h3 className={styles.Title}>{title}</h3>
      <ItineraryFacts duration={details.duration} area={details.district} hostCriteria={{ transportRequired, expertise }} />
      <LinkButton
        size="S"
        className={styles.Button}
        aria-label={`View experience details: ${title}`}
        to={`/host/experiences/recommendation/${itineraryId}/`}
        onClick={() => Analytics.track('Host recommendations', 'Click', 'View experience details')}
      >
        View experience details
      </LinkButton>
    </Card>
  );
}
