/*
 * Gathers the hosts of all hits, each id once, and leaves their order to `sortHosts`.
 */
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import type { ExperienceHost } from 'core/records/host';
import { sortHosts } from 'modules/experience/sort-hosts';

/** Everybody who leads one of the experiences found, in today's order. */
export function getResultHosts(hits: readonly SearchHit<Experience>[], language: string) {
  const byId = new Map<string, ExperienceHost>();
  for (const { _source: experience } of hits) {
    for (const host of experience.is_originals ? experience.hosts : [experience.account]) {
      // The first record found for an id stays; later ones with the same id are ignored.
      if (!byId.has(host.id)) byId.set(host.id, host);
    }
  }
  return sortHosts({ language, hosts: [...byId.values()] });
}
