/*
 * Lists the facts of an itinerary as terms and values, each with an icon. Raw values pass through
 * the formatters of itinerary-texts, while area and the number of guests are shown as they come.
 * Duration, transportation and expertise have a fixed place; the other lines drop out when their
 * value is missing.
 */
import type { ReactNode } from 'react';
import type { Itinerary } from 'core/records/itinerary';
import { HourglassIcon } from 'modules/icons/components/HourglassIcon';
import { LicenseIcon } from 'modules/icons/components/LicenseIcon';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import { PeopleIcon } from 'modules/icons/components/PeopleIcon';
import { StarOutlineIcon } from 'modules/icons/components/StarOutlineIcon';
import { TransportModeIcon } from 'modules/icons/components/TransportModeIcon';
import { formatItineraryDuration, getExpertise, getLicenseRequired, getTransportModes } from 'modules/listings/itinerary-texts';
import styles from './ItineraryFacts.module.css';

interface Props {
  duration: Itinerary['details']['duration'];
  hostCriteria: Itinerary['details']['hostCriteria'];
  /**
   * Left out of the list when it is missing or empty.
   */
  area?: string;
  /**
   * Compared with undefined rather than tested for truth, so that a 0 would still be shown as a
   * number.
   */
  maxGuests?: number;
}

/** An itinerary in a few lines, with what it asks of its host. */
export function ItineraryFacts({ duration, hostCriteria, area, maxGuests }: Props) {
  // The text names the transport modes, but there is room for one icon: it follows the first mode,
  // and is the walking one when there is no list or an empty one.
  const { transportRequired, expertise, licenceRequired } = hostCriteria;
  return (
    <dl className={styles.Facts}>
      <Fact label="Duration:" icon={<HourglassIcon width={12} height={16} />}>
        {formatItineraryDuration(duration)}
      </Fact>
      {area && (
        <Fact label="Area:" icon={<MarkerIcon width={12} height={16} />}>
          {area}
        </Fact>
      )}
      {maxGuests !== undefined && (
        <Fact label="Max nr of guests:" icon={<PeopleIcon width={14} height={20} />}>
          {maxGuests}
        </Fact>
      )}
      {licenceRequired && (
        <Fact label="License needed:" icon={<LicenseIcon width={12} height={8} />}>
          {getLicenseRequired(licenceRequired)}
        </Fact>
      )}
      <Fact
        label="Transportation:"
        icon={<TransportModeIcon name={transportRequired?.[0]?.type ?? 'Walking'} width={16} height={16} />}
      >
        {getTransportModes(transportRequired)}
      </Fact>
      <Fact label="Expertise:" icon={<StarOutlineIcon width={16} height={16} />}>
        {getExpertise(expertise)}
      </Fact>
    </dl>
  );
}

/**
 * The div groups a term with its value, which HTML allows directly inside a dl.
 */
const Fact = ({ label, icon, children }: { label: string; icon: ReactNode; children: ReactNode }) => (
  <div className={styles.Fact}>
    <dt className={styles.Label}>
      <span className={styles.Icon}>{icon}</span> {label}
    </dt>
    <dd className={styles.Value}>{children}</dd>
  </div>
);
