import { getExperience } from 'core/api/experiences';
import { hub } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import { useLoad } from 'core/queries/use-load';

async function findExperience(id: string) {
  const held = hub.flux.store('ExperienceStore').getExperienceData();
  const isHeld = held && (held.id === id || held.shortId === id);
  return isHeld ? held : getExperience(id, Translator.getLanguageCode());
}

/** An experience by its id or short id. The one on its own page isn't asked for again. */
export const useExperienceById = (id = '') => useLoad(['experience', id], () => findExperience(id), { enabled: !!id });
