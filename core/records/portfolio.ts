/** A topic that a host knows their way around in. Those that stand in no list have the type "Other". */
export interface HostExpertiseEntry {
  type: string;
  /** What the topic is called; the host's own words for "Other". */
  what: string;
}

/** A language in which a host guides. */
export interface HostLanguage {
  language_code: string;
}

/** How a host gets around with guests. */
export interface HostTransportMode {
  type: string;
  /** For "Car" and "Boat": how many passengers there is room for. Nine stands for more than eight. */
  size: number | null;
  /** The host's own words for "Other". */
  what: string | null;
}

export type WeekdayCode = 'MO' | 'TU' | 'WE' | 'TH' | 'FR' | 'SA' | 'SU';

/** When a host can be booked on a weekday, as "HH:mm". A weekday without an entry is a day off. */
export interface HostingHoursBlock {
  weekday: { weekday: WeekdayCode };
  from: string;
  to: string;
}

export interface LicensePhoto {
  id: string;
  url: string;
}

/** An official permit to guide. */
export interface HostLicense {
  licenseId: string;
  /** What is printed on the card; may be empty. */
  permitId: string;
  /** "yyyy-MM-dd", or nothing for a licence that doesn't run out. */
  expirationDate: string | null;
  photos: LicensePhoto[];
}

/** Something that a host's licences allow. */
export interface HostLicensePermission {
  type: string;
  /** The host's own words for "Other". */
  details?: string;
}

/** The lists that a host keeps about themselves, by their place in the backend. */
export interface PortfolioLists {
  expertise: HostExpertiseEntry[];
  languages: HostLanguage[];
  'transport-modes': HostTransportMode[];
  'hosting-hours': HostingHoursBlock[];
  licenses: HostLicense[];
}
export type PortfolioListName = keyof PortfolioLists;
