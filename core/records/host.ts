import type { HostStatusType } from 'core/constants/host-status';
import type { Facet, SearchHits } from './hits';
import type { Experience } from './experience';
import type { Film, Picture } from './pictures';

/** A host as experiences carry them. */
export interface ExperienceHost {
  id: string;
  firstName: string;
  lastName: string;
  name: string;
  photo: string;
  /** The line under the name. */
  personal_title: string;
  long_bio: string;
  pretty_url: string;
  /** Each language by its own name: "Italiano", "English". */
  spokenLanguages: string[];
  languages: { language_code: string; level?: number }[];
  /** Out of a hundred. */
  host_rating: number;
  reviews_count: number;
  address?: { city: string; country: string };
  /** Where this host stands among those who make personal offers. */
  personalizedOfferOrder?: number;
  video?: Film;
  /** What this host adds to a tour that several lead. */
  personalTouch?: {
    videos?: Film;
    highlights: string[];
    /** Ids of the extras that this host offers. */
    experienceExtrasIds?: string[];
    /** Id on the media server. */
    youtubeId?: string;
  };
}

/** The host's own page. */
export interface PublicHostProfile {
  id: string;
  firstName: string;
  lastName: string;
  fullName: string;
  personal_title: string;
  photo: string;
  /** Out of five. */
  rating: number;
  /** Out of a hundred. */
  host_rating: number;
  long_bio: string;
  pretty_url: string;
  is_admin: boolean;
  address: { city: string; country: string };
  spokenLanguages: string[];
  extraInfo: {
    total_reviews: number;
    /** Hours. */
    average_response_time: number;
  };
  video?: Film;
  hostPhotos: Picture[];
  experiences?: { _source: Experience }[];
}

/** A host as the search for locals finds them. */
export interface FoundHost {
  id: string;
  name: string;
  firstName: string;
  personal_title: string;
  photo: string;
  pretty_url: string;
  spoken_languages: string[];
  /** Out of five. */
  average_rating: number;
  reviews_count: number;
  languages: { language_code: string; level?: number }[];
  address: { city: string; country: string };
}

type Texts<Name extends string> = { [Key in Name]: string | null };
type Keys<Name extends string> = { [Key in `${Name}Keys`]: string[] };

/**
 * Texts above the found locals, each with the keys of the text table that it comes from. An empty `headerImage` stands
 * for the usual picture, null for none.
 */
export type LocalsPageContent = Texts<LocalsText> &
  Keys<LocalsText> &
  Partial<Texts<'videoTitle' | 'videoDescription'> & Keys<'videoTitle' | 'videoDescription'>>;
type LocalsText = 'headerTitle' | 'headerDescription' | 'headerImage' | 'searchResultsTitle' | 'pageTitle' | 'description';

export interface HostFacets {
  /** By the language's own name in lower case. */
  languages: Facet;
  /** The key of the friendly ones is the number 1, of the others "F". */
  family_friendly: Facet;
}

export interface HostSearchResult {
  results: { hits: SearchHits<FoundHost>; aggregations: HostFacets };
  /** Hosts elsewhere in the country; only when asked for with them. */
  others?: { hits: Partial<SearchHits<FoundHost>> & { total: number } };
  content: LocalsPageContent;
  contentSeo: LocalsPageContent;
}

/** One measure of how a host does, with the bound that the score should keep to. */
export interface HostPerformanceStat {
  id: 'review_score' | 'response_time' | 'cancels_transfers' | 'blocked_starting_times_percentage';
  score?: number;
  /** Null counts as 0. */
  lowerBound?: number | null;
  upperBound?: number;
}

/** Whether a host can be booked. */
export interface HostStatusRecord {
  /** Without a type as long as nobody has set one. */
  status: { type?: HostStatusType };
  /** Why the host is away: one of the reasons to choose from, or words of the host's own. */
  reasons?: string;
}
