import { getHostExperiencesPage } from 'core/api/experiences';
import { getPublicHost } from 'core/api/public-host';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';

const publicHost = question(getPublicHost);
const hostExperiences = question(getHostExperiencesPage);

/** A host, by the name in their address or by id. Asked for once, however many views show the host. */
export function useHost(key: string) {
  const { language } = useTranslation();
  return useLoad(publicHost(key, language), { staleTime: Infinity, enabled: !!key });
}

/** The first thirty experiences of a host. */
export function useHostExperiences(key: string) {
  const { language } = useTranslation();
  return useLoad(hostExperiences(key, language));
}
