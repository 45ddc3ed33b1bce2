/*
 * Reads the host's submitted tours and changes the status of one of them. Both hooks build the
 * same question from the account id, so a change that is written into its entry reaches the views
 * that read the list. After a successful request the list is patched in place, without loading it
 * again.
 */
import { changeListingStatus, deleteListing, getListings } from 'core/api/listings';
import { HostListingStatus } from 'core/constants/host-status';
import { question } from 'core/queries/question';
import { useChange } from 'core/queries/use-change';
import { useLoad } from 'core/queries/use-load';
import type { HostListing } from 'core/records/listing';
import { logRequest } from 'core/store/log-dispatch';
import { useAccount } from 'modules/auth/use-account';

const { PUBLISHED, UNPUBLISHED, DELETED } = HostListingStatus;
type Change = typeof PUBLISHED | typeof UNPUBLISHED | typeof DELETED;

/** What the console calls each change. */
const ACTIONS = { [PUBLISHED]: 'PUBLISH_OFFER', [UNPUBLISHED]: 'UNPUBLISH_OFFER', [DELETED]: 'DELETE_OFFER' };

/**
 * The id isn't passed to the request. It is there to tell one account's list from another's.
 */
const hostOffers = question((_accountId: string) => logRequest('GET_OFFERS', getListings, (offers) => `${offers.length} offers`));

/** The tours that the host in use has submitted. */
export function useHostOffers() {
  const accountId = useAccount().account?.id ?? '';
  // Without an account the id is empty and nothing is loaded.
  return useLoad(hostOffers(accountId), { enabled: !!accountId });
}

/** Publishes one of them, takes it off the market or deletes it. */
export function useHostOfferChange(id: string) {
  const read = hostOffers(useAccount().account?.id ?? '');
  const withStatus = (status: Change) => (offer: HostListing) => (offer.id === id ? { ...offer, status } : offer);
  return useChange<Change>({
    async send(status) {
      const request = () => (status === DELETED ? deleteListing(id) : changeListingStatus(id, status));
      // Awaited before the list is touched: if the request fails, the error leaves here and the
      // list stays as it was.
      await logRequest(ACTIONS[status], request, () => (status === DELETED ? id : undefined));
      const offers = read.entry.data ?? [];
      read.hold(status === DELETED ? offers.filter((offer) => offer.id !== id) : offers.map(withStatus(status)));
    },
    async hasArrived(status) {
      const offers = await getListings();
      read.hold(offers);
      // An offer that is missing from the fresh list counts as deleted. So a deletion has arrived
      // when the id is gone, and a publication when the offer is there with that status.
      return (offers.find((offer) => offer.id === id)?.status ?? DELETED) === status;
    },
  });
}
