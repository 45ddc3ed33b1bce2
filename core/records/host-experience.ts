import type { Picture } from './pictures';

export interface PostalAddress {
  city?: string;
  street?: string;
  country: string;
  formatted_address: string;
  components: { country: string; locality: string; postal_code?: string; street_number?: string };
  geometry: { location: { lat: number; lon: number } };
}

/** An experience as its host manages it, with what guests don't get to see. */
export interface HostExperienceRecord {
  id: string;
  status: 'NEW' | 'PUBLISHED' | 'UNPUBLISHED' | 'DELETED';
  campaign?: string;
  is_originals: boolean;
  address?: PostalAddress;
  /** The platform's share in percent, by group size from "1" to "8". */
  custom_fee?: Record<string, number>;
  /** A fraction of 1. */
  discount?: number;
  /** Euros, for the whole group. */
  exp_based_price_discounted?: number;
  details: {
    title: string;
    description: string;
    photos: Picture[];
    experienceType?: string;
    lists: { included: string[]; notIncluded: string[] };
    attributes: {
      meetOption?: string;
      meetingPoint?: string;
      exactSpot?: string;
      duration: string;
      duration_days: string;
      duration_minutes: string;
      notFamilyFriendly?: boolean;
    };
    meetingPoint?: string;
    address?: PostalAddress;
    pricing: { searchable_price: Record<string, number> };
  };
}

/** An experience in the list that a host chooses from. */
export interface AccountExperience {
  id: string;
  details: { title: string; photos: Picture[] };
}
