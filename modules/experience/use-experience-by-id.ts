import { getExperience } from 'core/api/experiences';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';

const experienceById = question(async (id: string, language: string) => {
  const { data, lang } = hub.flux.store('ExperienceStore').getExperience();
  const isHeld = data && lang === language && (data.id === id || data.shortId === id);
  return isHeld ? data : getExperience(id, language);
});

/** An experience by its id or short id. The one on its own page isn't asked for again. */
export function useExperienceById(id = '') {
  const { language } = useTranslation();
  return useLoad(experienceById(id, language), { enabled: !!id });
}
