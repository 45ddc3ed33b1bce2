import type { PublicHostProfile } from 'core/records/host';
import type { Film } from 'core/records/pictures';
import type { SizeClass } from 'modules/ui/size-class';

/** The films in which a host says hello: one for each shared tour, and the host's own. */
export function greetingFilms({ id, experiences = [], video }: Pick<PublicHostProfile, 'id' | 'experiences' | 'video'>): Film[] {
  const touches = experiences.map(({ _source }) => _source.hosts?.find((host) => host.id === id)?.personalTouch?.videos);
  return [...touches, video].filter((film) => !!film);
}

const RENDITIONS = {
  xs: 'small_video_url',
  sm: 'medium_video_url',
  md: 'medium_video_url',
  lg: 'large_video_url',
  xl: 'large_video_url',
} as const;

/** The film in the size that fits the window; empty when there is none. */
export const renditionFor = (size: SizeClass, film?: Film) => film?.[RENDITIONS[size]] ?? '';
