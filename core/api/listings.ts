/*
 * Lists the listings of the account in use, and changes the status of one or deletes it by its id.
 */
import type { HostListingStatus } from 'core/constants/host-status';
import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { HostListing } from 'core/records/listing';
import { fillGaps } from './fill-gaps';

/** Those of the account in use. */
export async function getListings() {
  const listings = await apiClient(address`/api/v2/listings`).get<HostListing[]>();
  // A null title becomes an empty text and null photos an empty list; other null fields are
  // dropped.
  return listings.map((listing) => fillGaps<HostListing>(listing, { title: '', photos: [] }));
}

export const changeListingStatus = (id: string, status: HostListingStatus) =>
  apiClient(address`/api/v1/listings/status/${id}`).put({ status });

export const deleteListing = (id: string) => apiClient(address`/api/v1/listings/${id}`).delete();
