/** A place where Tavendi has hosts, or soon will. A record for the whole country has its name as `area`, too. */
export interface ApprovedLocation {
  country: string;
  area: string;
  city: string;
  /** ISO time. Empty once the place is open; in the future: coming soon. */
  launch_date: string;
  /** Id on the media server. */
  image: string;
}

/** A place of a country's list. */
export interface LocationArea {
  country: string;
  area: string;
  /** Id on the media server, or empty. */
  image: string;
  experienceCount: number;
  hostCount: number;
}

/** A place among the most popular ones: entries of `data`. */
export interface TopLocationCount {
  id: string;
  image: string;
  host_count: number;
  experience_count: number;
  location: { country: string; area: string; city: string };
}

/** A place near a point, closest first. Where `area` is not `city` it is a part of the city. */
export interface NearbyLocation {
  location: { country: string; area: string; city: string };
  /** Metres. */
  distanceTo: number;
}

/** Where the address of the caller is at home. */
export interface CallerLocation {
  lat: number;
  lon: number;
  countryCode: string;
}

/** Films of destinations, by the path of the page that shows them. */
export type LocationVideos = Record<string, { yId: string; title: string }>;
