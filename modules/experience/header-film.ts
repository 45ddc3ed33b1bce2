import { settings } from 'core/settings';
import type { Experience } from 'core/records/experience';

/** The film that an experience begins with. Without one the record holds a "-", or nothing. */
export const getFilmId = ({ youtubeId }: Pick<Experience, 'youtubeId'>) =>
  youtubeId === '-' ? undefined : youtubeId || undefined;

/** The film as the media server cuts it for a window. It fades in. */
export const filmUrl = (id: string, cut: string) => `${settings.films}e_fade:-2000/${cut}/${id}.mp4`;
