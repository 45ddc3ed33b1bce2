import { getExperience } from 'core/api/experiences';
import { isApiError } from 'core/http/api-client';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { MovedExperience } from 'core/records/experience';
import { experienceStore } from './experience-flux';
import { extractShortId } from './route-id';

/** The experience, or the one in its place. */
async function findExperience(id: string, language: string) {
  try {
    return await getExperience(id, language);
  } catch (failure) {
    const moved = isApiError(failure) && failure.status === 410 && (failure.responseJson as Partial<MovedExperience> | undefined);
    if (!moved || !moved.redirectUrl) throw failure;
    return getExperience(extractShortId(moved.redirectUrl.replace(/\/$/, '')), language);
  }
}

const experienceById = question(async (id: string, language: string) => {
  const { data, lang } = experienceStore().getExperience();
  const isHeld = data && lang === language && (data.id === id || data.shortId === id);
  return isHeld ? data : findExperience(id, language);
});

/** An experience by its id or short id. The one on its own page isn't asked for again. */
export function useExperienceById(id = '') {
  const { language } = useTranslation();
  return useLoad(experienceById(id, language), { enabled: !!id });
}
