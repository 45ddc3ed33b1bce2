import { tabStorage } from './device-storage';

/** What the page has been loaded anew for, so that it doesn't turn in circles. */
const CAUSES = 'renewed-for';

let typedIn: Element[] = [];
/** Still on screen, and not emptied since, as a message is by sending it. */
const isFilled = (field: Element) => field.getClientRects().length > 0 && (field as HTMLInputElement).value !== '';

window.addEventListener('input', ({ target }) => {
  // What is searched for is soon typed again.
  if (!(target instanceof Element) || target.closest('nav, [role="combobox"]') || typedIn.includes(target)) return;
  typedIn = [...typedIn.filter(isFilled), target];
});

/** Loads the page anew, once for each cause and never over what somebody has typed. Tells whether it does. */
export function reloadOnce(cause: string) {
  const causes = tabStorage.readJson<string[]>(CAUSES) ?? [];
  if (causes.includes(cause) || typedIn.some(isFilled)) return false;
  tabStorage.writeJson(CAUSES, [...causes, cause]);
  if (!tabStorage.read(CAUSES)) return false;
  window.location.reload();
  return true;
}
