import { useMemo } from 'react';
import { FeatureFlags } from 'core/experiments/feature-flags';
import type { Itinerary } from 'core/records/itinerary';
import { DirectionsTab } from '../management/DirectionsTab';
import { InclusionsTab } from '../management/InclusionsTab';
import { ManageTab } from '../management/ManageTab';
import { TabbedLayout, type Tab } from '../tabs/TabbedLayout';
import { BackButton } from './BackButton';
import { BasicsTab } from './BasicsTab';
import { ItineraryDetailsHeader } from './ItineraryDetailsHeader';

const tabsOf = (itinerary: Itinerary): Tab[] => [
  { key: 'basics', label: 'Basics', render: () => <BasicsTab itinerary={itinerary} /> },
  ...(FeatureFlags.isSet(FeatureFlags.flags.EXPERIENCE_MANAGEMENT)
    ? [
        { key: 'inclusions', label: 'Inclusions', render: () => <InclusionsTab itinerary={itinerary} /> },
        { key: 'directions', label: 'Directions', render: () => <DirectionsTab itinerary={itinerary} /> },
        { key: 'manage', label: 'Manage', render: () => <ManageTab /> },
      ]
    : []),
];

/** Everything that a host should know of an itinerary that they lead. */
export function ItineraryDetails({ itinerary }: { itinerary: Itinerary }) {
  const tabs = useMemo(() => tabsOf(itinerary), [itinerary]);
  const { title, details } = itinerary.propositions.tavendi;
  return (
    <TabbedLayout tabs={tabs}>
      <BackButton />
      <ItineraryDetailsHeader title={title} image={details.photos[0]?.url} />
    </TabbedLayout>
  );
}
