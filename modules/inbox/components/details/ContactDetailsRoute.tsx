/*
 * Decides from the address whether the details pane is drawn, and keeps it for 400 milliseconds
 * after the address has changed so that it can slide out. The pane's code is loaded only when it
 * is first drawn.
 */
import { lazy, Suspense, useEffect, useState } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { matchPath } from 'core/navigation/find-route';
import { useLocation } from 'core/navigation/router';
import type { InboxContact } from 'modules/conversations/inbox-state';
import { useContactListPath } from 'modules/inbox/use-contact-list-path';

const ContactDetailsPane = lazy(() => importWithRetry(() => import('./ContactDetailsPane')));

/** As long as the pane takes to slide out. */
const LEAVING = 400;

/** Draws the pane while the address names it, and a moment longer. */
export function ContactDetailsRoute({ contact }: { contact: NonNullable<InboxContact['contact']> }) {
  const { path } = useContactListPath();
  const isOpen = !!matchPath(useLocation().pathname, `${path}/:id/details`);
  // Starts as true if the page is opened at the details address.
  const [isDrawn, setIsDrawn] = useState(isOpen);
  // Set while rendering, not in an effect, so the pane doesn't wait for another paint.
  if (isOpen && !isDrawn) setIsDrawn(true);
  useEffect(() => {
    if (isOpen) return undefined;
    // Opening the pane again within that time clears the timer, and it stays mounted.
    const gone = setTimeout(() => setIsDrawn(false), LEAVING);
    return () => clearTimeout(gone);
  }, [isOpen]);
  return (
    isDrawn && (
      <Suspense fallback={null}>
        <ContactDetailsPane contact={contact} isLeaving={!isOpen} />
      </Suspense>
    )
  );
}
