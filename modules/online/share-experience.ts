import { browserHistory } from 'core/navigation/history';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { wordsOf } from 'core/navigation/paths';
import type { Experience } from 'core/records/experience';
import { settings } from 'core/settings';
import { experiencePath } from 'modules/experience/route-id';
import { shareLink } from 'modules/ui/components/sharing/share-link';
import { getShareMode } from 'platform/sharing';

const INVITATION = 'Check out this Tavendi Live experience';

/** Hands an online experience on: through the device, or in a dialog that lies below the address of the page. */
export function shareExperience(
  { pretty_url }: Pick<Experience, 'pretty_url'>,
  analyticsCategory: string,
  chooserTitle = INVITATION,
) {
  if (getShareMode() !== 'none') {
    const url = settings.productOrigin + withCurrentLanguagePrefix(experiencePath({ pretty_url }));
    shareLink({ message: INVITATION, subject: INVITATION, url, chooserTitle, analyticsCategory });
    return;
  }
  const { pathname, search } = browserHistory.location;
  const [area, id = ''] = wordsOf(pathname);
  const below = `share/${encodeURIComponent(pretty_url)}/`;
  // The list of online experiences draws the dialog itself.
  if (area === 'experience') browserHistory.push(`/experience/${id}/${below}`, { modal: true });
  else browserHistory.push(pathname + below + search);
}
