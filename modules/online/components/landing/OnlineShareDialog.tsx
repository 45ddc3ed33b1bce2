/*
 * Opens the share window on top of a list when the address ends in a share word and the name of a
 * listed experience. The address is the only state, so moving to another address is what opens or
 * closes it.
 */
import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { decodeSegment, wordsOf } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';

/**
 * The module has a named export while lazy wants a default one, hence the rewrapping.
 */
const ShareModal = lazy(() =>
  importWithRetry(async () => ({ default: (await import('modules/experience/components/sharing/ShareModal')).ShareModal })),
);

/** Shares one of the listed experiences, which the end of the address names. */
export function OnlineShareDialog({ experiences }: { experiences?: readonly Experience[] }) {
  const { pathname, search } = useLocation();
  // Only the last two words count. The default keeps name a string when the address has fewer than
  // two.
  const [word, name = ''] = wordsOf(pathname).slice(-2);
  const shared = experiences?.find(({ pretty_url }) => pretty_url === decodeSegment(name));
  // Until the experiences have arrived nothing matches, and the window appears by itself once they
  // do. The page handed on is the address before its last "share/": /online/share/pasta/?a=1
  // becomes /online/?a=1.
  if (word !== 'share' || !shared) return null;
  return (
    <Suspense>
      <ShareModal experience={shared} page={pathname.slice(0, pathname.lastIndexOf('share/')) + search} />
    </Suspense>
  );
}
