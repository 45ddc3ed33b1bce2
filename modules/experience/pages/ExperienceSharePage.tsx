import { getExperience } from 'core/api/experiences';
import { hub } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import { useParams } from 'core/navigation/router';
import { useLoad } from 'core/queries/use-load';
import { ShareModal } from '../components/sharing/ShareModal';
import { extractShortId } from '../route-id';

/** The experience on show is there already. */
async function readExperience(shortId: string) {
  const shown = hub.flux.store('ExperienceStore').getExperienceData();
  return shown?.shortId === shortId ? shown : getExperience(shortId, Translator.getLanguageCode());
}

/** Shares the experience of the page, or another one that is shown on it. */
export default function ExperienceSharePage() {
  const { id = '', otherId } = useParams();
  const shortId = extractShortId(otherId ?? id);
  const { data } = useLoad(['experience', shortId], () => readExperience(shortId));
  return data ? <ShareModal experience={data} /> : null;
}
