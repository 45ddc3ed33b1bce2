import type { Experience } from 'core/records/experience';
import { daySeed, shuffled } from 'core/text/seeded-random';

/** The experiences for the row of top things to do: five of many, three of a few, none of fewer. Online ones don't count. */
export function pickTopResults<One extends Pick<Experience, 'experienceType'>>(
  experiences: readonly One[],
  maxResults: number,
  limit = 5,
) {
  const offline = experiences.filter(({ experienceType }) => experienceType !== 'online');
  const available = Math.min(offline.length, maxResults);
  if (available >= 5) return offline.slice(0, limit);
  return available >= 3 ? offline.slice(0, 3) : [];
}

/** Keeps the best one first, and the others in an order that lasts until midnight. */
export function shuffleTopResults<One extends Pick<Experience, 'id'>>(experiences: readonly One[]) {
  const [first, ...others] = experiences.length < 5 ? experiences.slice(0, 3) : experiences;
  return first ? [first, ...shuffled(others, daySeed() + others.map(({ id }) => id).join())] : [];
}
