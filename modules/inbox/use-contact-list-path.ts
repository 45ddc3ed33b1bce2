import { useIsMobile } from 'core/browser/use-is-mobile';
import { useLocation } from 'core/navigation/router';

/** In which of the two lists of contacts a conversation stands, and how a phone gets back from it. */
export function useContactListPath() {
  const isMobile = useIsMobile();
  const { pathname, state } = useLocation();
  const path = pathname.includes('messages') ? '/messages' : '/action';
  const returnUrl = state?.returnUrl;
  return { path, isMobile, back: { to: returnUrl ?? `${path}/`, state: { showBack: !!returnUrl } } };
}

/** How the details of a booking open from here: over the page, or on a phone in its place with a way back. */
export function useBookingState() {
  const isMobile = useIsMobile();
  const { pathname } = useLocation();
  return isMobile ? { modal: false, returnUrl: pathname } : { modal: true };
}
