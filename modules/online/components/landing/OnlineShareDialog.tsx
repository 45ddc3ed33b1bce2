import { decodeSegment, wordsOf } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import { ShareModal } from 'modules/experience/components/sharing/ShareModal';
import { useOnlineResults } from 'modules/online/online-results';

/** Shares one of the listed experiences, which the end of the address names. */
export function OnlineShareDialog() {
  const { results } = useOnlineResults().state;
  const [word, name = ''] = wordsOf(useLocation().pathname).slice(-2);
  const shared = results.data?.experiences.find(({ pretty_url }) => pretty_url === decodeSegment(name));
  return word === 'share' && shared ? <ShareModal experience={shared} /> : null;
}
