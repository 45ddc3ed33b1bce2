import { findRoute } from 'core/navigation/find-route';

type Screen = 'payment' | 'error';
type Dialog = 'guests' | 'service-fee';

const at = (path: string, screen: Screen, dialog?: Dialog) => ({ path: `/booking/:tripId/${path}`, exact: true, screen, dialog });
const ROUTES = [
  at('bookingdetails/service-fee', 'payment', 'service-fee'),
  at('bookingdetails/guests', 'payment', 'guests'),
  at('payment/service-fee', 'payment', 'service-fee'),
  at('payment/:brandCode?', 'payment'),
  at('error', 'error'),
];

/** What a path of the checkout shows: a screen, a dialog over it, the way to pay that is open. Nothing for any other path. */
export function checkoutRoute(pathname: string) {
  const found = findRoute(ROUTES, pathname);
  return found && { screen: found.route.screen, dialog: found.route.dialog, method: found.params.brandCode };
}
