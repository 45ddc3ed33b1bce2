import type { ExperienceHost } from 'core/records/host';

/** Where the film lies that a host made for this tour, else the one in which they introduce themselves. */
export const hostFilm = ({ personalTouch, video }: ExperienceHost, size: 'medium' | 'large' = 'medium') =>
  personalTouch?.videos?.[`${size}_video_url`] || video?.[`${size}_video_url`];
