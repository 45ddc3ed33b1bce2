/**
 * Each status set exists twice under one name: the constant supplies the values at run time, the
 * type allows just those strings.
 */
export const HostStatusType = {
  ACTIVE: 'Active',
  OUT_OF_OFFICE: 'OutOfOffice',
  INACTIVE: 'Inactive',
} as const;
export type HostStatusType = (typeof HostStatusType)[keyof typeof HostStatusType];

/** The statuses of a host's own listings. */
export const HostListingStatus = {
  PUBLISHED: 'PUBLISHED',
  UNPUBLISHED: 'UNPUBLISHED',
  DELETED: 'DELETED',
  NEW: 'NEW',
} as const;
export type HostListingStatus = (typeof HostListingStatus)[keyof typeof HostListingStatus];
