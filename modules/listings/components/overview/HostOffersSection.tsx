import { useState } from 'react';
import { HostListingStatus } from 'core/constants/host-status';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import type { HostListing } from 'core/records/listing';
import { LoadFailed } from 'modules/page/components/Loaded';
import { Button } from 'modules/ui/components/buttons/Button';
import { EmptyNote } from 'modules/ui/components/layout/EmptyNote';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { Section } from 'modules/ui/components/layout/Section';
import cards from './Cards.module.css';
import { HostOfferCard } from './HostOfferCard';
import { useHostOffers } from './HostOffersProvider';
import styles from './HostOffersSection.module.css';

const { LOADING, LOADED, FAILED } = LOADING_STATUS;

/** The tours that the host has submitted, with what can be done with them. */
export function HostOffersSection() {
  const { t } = useTranslation();
  const { hostOffers, status, actions } = useHostOffers();
  const [showsDeleted, setShowsDeleted] = useState(false);
  const deleted = hostOffers.filter((offer) => offer.status === HostListingStatus.DELETED);
  const current = hostOffers.filter((offer) => !deleted.includes(offer));
  const isEmpty = hostOffers.length === 0;
  return (
    <Section
      title="Your Host Offers"
      subtitle="Due to the volume of submissions, we are currently not accepting new offers."
      className={styles.Section}
    >
      {status === LOADING && <LoadingDots size="s" className={isEmpty ? styles.Loading : styles.Saving} />}
      {status === FAILED && isEmpty && <LoadFailed retry={actions.getOffers} />}
      {status === FAILED && !isEmpty && (
        <p role="alert" className={styles.Error}>
          {t('Errors.general')}
        </p>
      )}
      <Cards offers={current} />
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
      {status === LOADED && isEmpty && <EmptyNote>You are currently do not have any host offers.</EmptyNote>}
    </Section>
  );
}

const Cards = ({ offers }: { offers: readonly HostListing[] }) =>
  offers.length > 0 && (
    <ul className={cards.Grid}>
      {offers.map(({ id, photos, title, status, is_under_review }) => (
        <HostOfferCard key={id} id={id} image={photos[0]} title={title} status={status} inReview={is_under_review} />
      ))}
    </ul>
  );
