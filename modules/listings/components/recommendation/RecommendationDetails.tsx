/*
 * Lays out the page on which a host decides whether to join a recommended tour. The outer
 * component sets up the header and a single tab, whose render function draws the body from the
 * same recommendation. The body runs from photos and reasons through practical facts to the link
 * for joining. Photos are split by screen: HeaderDetails shows them on mobile, the body elsewhere.
 */
import { Analytics } from 'core/analytics/analytics';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import type { ItineraryRecommendation } from 'core/records/itinerary';
import { getMinimumPrice } from 'modules/listings/itinerary-texts';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { BackToExperiences } from '../itinerary/BackToExperiences';
import blocks from '../itinerary/Blocks.module.css';
import { ItineraryMeetingPoint } from '../itinerary/ItineraryMeetingPoint';
import { ItineraryPointsOfInterest } from '../itinerary/ItineraryPointsOfInterest';
import { ItineraryStartingTimes } from '../itinerary/ItineraryStartingTimes';
import { NutshellDetails } from '../itinerary/NutshellDetails';
import { OtherLocals } from '../itinerary/OtherLocals';
import { TabbedLayout, TabbedSection } from '../tabs/TabbedLayout';
import { HeaderDetails } from './HeaderDetails';
import { MustReads } from './MustReads';
import { Photos } from './Photos';
import { PriceDisclaimer } from './PriceDisclaimer';
import { RecommendationReasons } from './RecommendationReasons';

interface Props {
  recommendation: ItineraryRecommendation;
}

/** All that a host should know before joining a tour. */
export function RecommendationDetails({ recommendation }: Props) {
  // This details belongs to the Tavendi proposition and holds the photos. The body below takes
  // another details from the itinerary itself, with duration, district and guest numbers.
  const { title, details } = recommendation.hostItinerary.propositions.tavendi;
  // Closes over the recommendation, because the tab is described by a function and gets no data of
  // its own here.
  const render = () => <RecommendationBasics recommendation={recommendation} />;
  return (
    <TabbedLayout tabs={[{ key: 'basics', label: 'Basics', render }]}>
      <BackToExperiences />
      <HeaderDetails title={title} images={details.photos} expUrl={recommendation.experienceUrl} />
    </TabbedLayout>
  );
}

/**
 * Caps the photos in the body: of 8 the first 5 are shown, of 3 all 3. The mobile header receives
 * the full list.
 */
const MOST_PHOTOS = 5;

/**
 * The section's id "basics" equals the key of the tab above, so change the two together.
 * Popularity may be missing and is then passed on as undefined, which RecommendationReasons
 * accepts. PriceDisclaimer belongs on this page because the price among the reasons carries a
 * star. The link at the end adds "join/" to this tour's recommendation path, the path that
 * JoinExperience names when the host declines, and passes OVER_ITS_PAGE as the location's state.
 */
function RecommendationBasics({ recommendation }: Props) {
  const { hostItinerary, popularity, reviewRate, nrOfReviews } = recommendation;
  const { itineraryId, details, tier, concept, startingTimes, meetingPoint, pointsOfInterest, hosts } = hostItinerary;
  // Read here as well as in HeaderDetails; both must use the same test, or the photos would appear
  // twice or not at all.
  const isMobile = useIsMobile();
  const { photos } = hostItinerary.propositions.tavendi.details;
  return (
    <TabbedSection id="basics">
      <div className={blocks.Blocks}>
        {!isMobile && photos.length > 0 && (
          <AspectRatio aspectRatio="2:1">
            {(childClass) => <Photos photos={photos.slice(0, MOST_PHOTOS)} width={580} height={290} className={childClass} />}
          </AspectRatio>
        )}
        <RecommendationReasons
          popularity={popularity?.type}
          price={getMinimumPrice(hostItinerary)}
          reviewRate={reviewRate}
          nrOfReviews={nrOfReviews}
        />
        <NutshellDetails
          className={blocks.Aside}
          duration={details.duration}
          hostCriteria={details.hostCriteria}
          area={details.district}
          maxGuests={details.maxNumberOfGuests}
        />
        <MustReads tier={tier} concept={concept} />
        <ItineraryStartingTimes startingTimes={startingTimes} />
        <ItineraryMeetingPoint {...meetingPoint} guestPickup={details.guestPickup} />
        <ItineraryPointsOfInterest pointsOfInterest={pointsOfInterest} />
        <OtherLocals hosts={hosts} />
        <PriceDisclaimer />
        <div>
          <LinkButton
            gradient
            size="M"
            to={`/host/experiences/recommendation/${itineraryId}/join/`}
            state={OVER_ITS_PAGE}
            onClick={() => Analytics.track('Host recommendations', 'Click', 'Join experience')}
          >
            Join experience
          </LinkButton>
        </div>
      </div>
    </TabbedSection>
  );
}
