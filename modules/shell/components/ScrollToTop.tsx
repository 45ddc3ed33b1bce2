import { useEffect } from 'react';
import type { Action, Location } from 'core/navigation/history';

/** Pages that keep their place when their address changes. */
const KEEP_THEIR_PLACE = ['/l/', '/locals/', '/become-a-host/', '/online/'];

interface Props {
  /** The page on screen; under a modal, the page beneath it. */
  newLocation: Location;
  action: Action;
  isModal: boolean;
}

/** A page that is opened anew starts at its top; going back finds it where it was left. */
export function ScrollToTop({ newLocation, action, isModal }: Props) {
  useEffect(() => {
    if (isModal || action !== 'PUSH' || newLocation.state?.keepsPlace) return;
    if (KEEP_THEIR_PLACE.some((part) => newLocation.pathname.includes(part))) return;
    window.scrollTo(0, 0);
  }, [newLocation, action, isModal]);
  return null;
}
