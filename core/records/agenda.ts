/** From host id to the host's starting times on the asked day ("HH:mm", sometimes "H:mm"), in the experience's zone. */
export type StartingTimesByHost = Record<string, string[]>;

/** The bookable days ("yyyy-MM-dd"), earliest first. */
export interface Availability {
  availability: string[];
}

/** The same by host id. */
export interface AvailabilityByHost {
  availability: Record<string, string[]>;
}
