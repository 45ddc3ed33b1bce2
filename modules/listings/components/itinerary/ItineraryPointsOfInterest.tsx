import type { Itinerary } from 'core/records/itinerary';
import { Stop, Stops } from 'modules/experience/components/sections/Stops';

/** What the tour must pass, in this order. */
export const ItineraryPointsOfInterest = ({ pointsOfInterest }: Pick<Itinerary, 'pointsOfInterest'>) =>
  pointsOfInterest.length > 0 && (
    <section>
      <h2>{pointsOfInterest.length} Points of interest</h2>
      <Stops>
        {pointsOfInterest.map(({ description }, i) => (
          <Stop key={i} what={description} />
        ))}
      </Stops>
    </section>
  );
