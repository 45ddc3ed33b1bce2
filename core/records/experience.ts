import type { ExperienceHost } from './host';
import type { Film, Picture } from './pictures';
import type { Amount, Pricing } from './price';

/** One line of a plan of the day or of a menu. */
export interface ProgrammeItem {
  when: string;
  what: string;
}

/** Something that guests may add to a tour, offered by some of its hosts. */
export interface ExperienceExtra {
  id: string;
  title: string;
  description: string;
  /** Minutes. */
  duration: number;
  items: { photo: { url: string } }[];
  pricing?: { advertised_price_origin?: { amount: Amount } };
}

/** Kept as texts by the backend, numbers and booleans included. */
export interface ExperienceAttributes {
  instantConfirmation: 'true' | 'false';
  /** "walkingTour", "bicycleTour", "boatTour", "motorTour", "car", "tukTuk", "publicTransport", "other" or "notApplicable". */
  transportMode: string;
  /** As a guest reads it: "Food tours", "Home dinners". */
  subCategory: string;
  meetingPoint?: string;
  /** "Free of charge" when the host picks guests up. */
  guestPickUp?: string;
  meetOption?: 'guest-pickup' | 'meeting-point' | 'private-address';
  duration_days: string;
  /** The full hours. */
  duration: string;
  duration_minutes: string;
  experience_rating?: string;
  /** What a guest gets ready before an online experience. */
  preparationInfo?: string;
}

/** An experience as every page, card and list gets it. */
export interface Experience {
  /** A UUID. Its first eight characters are the short id, which addresses and requests take in its place. */
  id: string;
  shortId: string;
  /** The last part of the page's address; ends in "-" and the short id. */
  pretty_url: string;
  status: 'PUBLISHED' | 'UNPUBLISHED';

  title: string;
  teaser: string;
  description: string;
  /** The translations are empty when there is none, else as long as the original. */
  description_auto_translated?: string;
  description_manual_translated?: string;
  /** The plan of the day. */
  schedule: ProgrammeItem[];
  schedule_auto_translated?: ProgrammeItem[];
  schedule_manual_translated?: ProgrammeItem[];
  /** The courses of a dinner at home. */
  menu?: ProgrammeItem[];
  menu_auto_translated?: ProgrammeItem[];
  menu_manual_translated?: ProgrammeItem[];
  included_translated: string[];
  not_included_translated: string[];
  lists: {
    highlights: string[];
    included: string[];
    notIncluded: string[];
    /** "HH:mm" */
    starting_times: string[];
  };

  mainPhoto: string;
  photos: Picture[];
  /** Id of the header film on the media server; "-" or empty when there is none. */
  youtubeId?: string;

  experienceType: 'tours' | 'activities' | 'online';
  /** As a guest reads it: "Food tours". */
  subCategory: string;
  /** As addresses and filters have it: "food-tours". */
  subCategoryFormatted: string;
  subcategoryOrTag?: string;
  /** Names in lower case. */
  cuisines: string[];
  tags: string[];
  /** A curated tour that several hosts lead; otherwise `account` is the only host. */
  is_originals: boolean;
  /** Children join free and don't count as people. */
  is_family_friendly: boolean;
  /** Keeps the page out of search indexes. */
  is_connect?: boolean;
  /** Published once and still approved, but not bookable now. */
  wasPublishedIsStillApproved?: boolean;

  city: string;
  clean_city: string;
  area: string;
  country: string;
  address: { location: { lat: number; lon: number } };
  /** "+02:00" */
  timeZoneOffset: string;

  /** The largest group, children included. */
  maxPeople: number;
  prettyDuration: string;
  /** "yyyy-MM-dd", earliest first. */
  availabledates: string[];
  pricing: Pricing;
  /** Absent without a discount; else a fraction of 1. */
  experienceDiscount?: { discount: number };
  /** Ratings out of five. */
  aggregates: { reviews_count: number; experience_rating: number; average_rating: number };
  reviews_count: number;

  attributes: ExperienceAttributes;
  extras?: ExperienceExtra[];
  spokenLanguages: string[];
  account: ExperienceHost;
  hosts: ExperienceHost[];
  video?: Film;
}

/** The body of a 410: the experience has moved. */
export interface MovedExperience {
  /** A path of this site. */
  redirectUrl: string;
}
