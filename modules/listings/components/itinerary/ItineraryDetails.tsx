/*
 * Puts an itinerary's page together: a tabbed layout with a way back and a header, and the tabs
 * that fill it. A feature flag decides whether the management tabs join the basics. Each tab has a
 * render function that closes over the itinerary, so the list is rebuilt when the itinerary
 * changes.
 */
import { useMemo } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { FeatureFlags } from 'core/experiments/feature-flags';
import type { Itinerary } from 'core/records/itinerary';
import { Image } from 'modules/ui/components/pictures/Image';
import { DirectionsTab } from '../management/DirectionsTab';
import { InclusionsTab } from '../management/InclusionsTab';
import { ManageTab } from '../management/ManageTab';
import { TabbedLayout, type Tab } from '../tabs/TabbedLayout';
import { BackToExperiences } from './BackToExperiences';
import { BasicsTab } from './BasicsTab';
import styles from './ItineraryDetails.module.css';
import { ItineraryDetailsHeader } from './ItineraryDetailsHeader';

const PICTURE = { width: 370, height: 170 };

/**
 * Without the flag the spread adds an empty array, which leaves one tab; with it there are four,
 * in this order.
 */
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
  // Undefined when there are no photos, and the header then has no picture. In the condition below
  // useIsMobile comes first, so that the hook runs on every render whether or not there is a
  // photo.
  const [photo] = details.photos;
  return (
    <TabbedLayout tabs={tabs}>
      <BackToExperiences />
      <ItineraryDetailsHeader title={title}>
        {useIsMobile() && photo && (
          <Image src={photo.url} {...PICTURE} options={{ ...PICTURE, crop: 'fill' }} className={styles.Picture} />
        )}
      </ItineraryDetailsHeader>
    </TabbedLayout>
  );
}
