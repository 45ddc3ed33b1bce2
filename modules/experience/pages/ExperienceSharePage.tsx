import { useParams } from 'core/navigation/router';
import { ShareModal } from '../components/sharing/ShareModal';
import { extractShortId } from '../route-id';
import { useExperienceById } from '../use-experience-by-id';

/** Shares the experience of the page, or another one that is shown on it. */
export default function ExperienceSharePage() {
  const { id = '', otherId } = useParams();
  const { data } = useExperienceById(extractShortId(otherId ?? id));
  return data ? <ShareModal experience={data} /> : null;
}
