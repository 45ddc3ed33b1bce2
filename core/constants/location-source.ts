/** Where a location point comes from. Only the device's own is exact enough for distances. */
export const LOCATION_SOURCE = { GPS: 'GPS', IP: 'IP' } as const;
export type LocationSource = keyof typeof LOCATION_SOURCE;
