import { getHostExperiencesPage } from 'core/api/experiences';
import { getPublicHost } from 'core/api/public-host';
import { useLoad } from 'core/queries/use-load';

/** A host, by the name in their address or by id. Asked for once, however many views show the host. */
export const useHost = (key: string) => useLoad(['host', key], () => getPublicHost(key), { staleTime: Infinity, enabled: !!key });

/** The first thirty experiences of a host. */
export const useHostExperiences = (key: string) => useLoad(['host experiences', key], () => getHostExperiencesPage(key));
