/*
 * Shows a host's submitted offers as a grid of cards and keeps the deleted ones behind a toggle.
 * Loaded receives the result of useHostOffers, along with what to show while loading or when
 * empty, and passes the offers on to a component that splits them by status. Both groups are drawn
 * by the same grid, so a deleted offer differs by its place and the status given to its card.
 */
import { useState } from 'react';
import { useFocusAfterRemoval } from 'core/browser/use-focus-after-removal';
import { HostListingStatus } from 'core/constants/host-status';
import type { HostListing } from 'core/records/listing';
import { useHostOffers } from 'modules/listings/use-host-offers';
import { Loaded } from 'modules/page/components/Loaded';
import { Button } from 'modules/ui/components/buttons/Button';
import { EmptyNote } from 'modules/ui/components/layout/EmptyNote';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { Section } from 'modules/ui/components/layout/Section';
import cards from './Cards.module.css';
import { HostOfferCard } from './HostOfferCard';
import styles from './HostOffersSection.module.css';

/** The tours that the host has submitted, with what can be done with them. */
export const HostOffersSection = () => (
  <Section title="Your Host Offers" subtitle="Due to the volume of submissions, we are currently not accepting new offers.">
    <Loaded
      from={useHostOffers()}
      skeleton={<LoadingDots size="s" className={styles.Loading} />}
      empty={<EmptyNote>You currently do not have any host offers.</EmptyNote>}
    >
      {(offers) => <Offers offers={offers} />}
    </Loaded>
  </Section>
);

function Offers({ offers }: { offers: readonly HostListing[] }) {
  // Starts hidden, and lives here rather than in the offers' state, so it is forgotten when the
  // list unmounts.
  const [showsDeleted, setShowsDeleted] = useState(false);
  // Deleted offers stay in the list with a status of their own. The grid above the toggle leaves
  // out exactly these objects, compared by identity, which works because both come from the same
  // array.
  const deleted = offers.filter(({ status }) => status === HostListingStatus.DELETED);
  // Counts the offers that are not deleted, since marking one as deleted leaves offers.length
  // unchanged. With 5 offers of which 2 are deleted this is 3, and deleting one more makes it 2.
  useFocusAfterRemoval(offers.length - deleted.length);
  return (
    <>
      <Cards offers={offers.filter((offer) => !deleted.includes(offer))} />
      {showsDeleted && deleted.length > 0 && (
        <>
          <h3 className={styles.Deleted}>Your Deleted Host Offers</h3>
          <Cards offers={deleted} />
        </>
      )}
      {deleted.length > 0 && (
        <Button size="S" invertedBorder className={styles.Toggle} onClick={() => setShowsDeleted(!showsDeleted)}>
          {showsDeleted ? 'Hide' : 'Show'} deleted offers
        </Button>
      )}
    </>
  );
}

/**
 * Draws nothing for an empty list, so no empty ul remains when all offers are deleted. An offer
 * without photos passes undefined as its image.
 */
const Cards = ({ offers }: { offers: readonly HostListing[] }) =>
  offers.length > 0 && (
    <ul className={cards.Grid}>
      {offers.map(({ id, photos, title, status, is_under_review }) => (
        <HostOfferCard key={id} id={id} image={photos[0]} title={title} status={status} inReview={is_under_review} />
      ))}
    </ul>
  );
