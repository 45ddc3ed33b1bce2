import type { HostListingStatus } from 'core/constants/host-status';
import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { HostListing } from 'core/records/listing';

/** Those of the account in use. */
export const getListings = () => apiClient(address`/api/v2/listings`).get<HostListing[]>();

export const changeListingStatus = (id: string, status: HostListingStatus) =>
  apiClient(address`/api/v1/listings/status/${id}`).put({ status });

export const deleteListing = (id: string) => apiClient(address`/api/v1/listings/${id}`).delete();
