/*
 * Draws the icon beside a suggested place. placeKindOf reduces the types and description to one
 * kind, and the switch picks the icon component for it.
 */
import { BusIcon } from 'modules/icons/components/BusIcon';
import { LearningCenterIcon } from 'modules/icons/components/LearningCenterIcon';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import { PlaceKindIcon } from 'modules/icons/components/PlaceKindIcon';
import { StarIcon } from 'modules/icons/components/StarIcon';
import { TransportModeIcon } from 'modules/icons/components/TransportModeIcon';
import { placeKindOf } from 'modules/maps/place-kind';
import type { SuggestedPlace } from 'platform/places';

export function PlaceTypeIcon({ place }: { place: SuggestedPlace }) {
  const kind = placeKindOf(place);
  switch (kind) {
    case 'bus':
      return <BusIcon />;
    case 'airport':
      return <TransportModeIcon name="airplane" />;
    case 'transit':
      return <TransportModeIcon name="publicTransport" />;
    case 'restaurant':
      return <LearningCenterIcon name="cutlery" />;
    case 'sight':
      return <StarIcon width={20} height={18} />;
    case 'spot':
      return <MarkerIcon width={17} height={20} />;
    // The kinds left over, such as tram, hotel or museum, are also the names that PlaceKindIcon
    // goes by. A new kind without a case of its own ends up here and needs a drawing there.
    default:
      return <PlaceKindIcon name={kind} />;
  }
}
