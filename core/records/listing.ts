import type { HostListingStatus } from 'core/constants/host-status';

/** A tour that a host has submitted, as its owner sees it. */
export interface HostListing {
  id: string;
  title: string;
  status: HostListingStatus;
  is_under_review: boolean;
  photos: string[];
}
