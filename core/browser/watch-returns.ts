const ENDS = [
  [window, 'focus'],
  [window, 'online'],
  [window, 'pageshow'],
  [document, 'visibilitychange'],
  [document, 'resume'], // the phone's
] as const;

/**
 * Tells when somebody is back at the page: from another window, with a phone that slept, by Back to a page that the browser had
 * kept as it stood, or with a line that was gone. What happened meanwhile may have been missed. Ends with the returned function.
 */
export function watchReturns(onReturn: () => void) {
  let toldAt = -Infinity;
  const look = (event: Event) => {
    if (document.hidden || (event.type === 'pageshow' && !(event as PageTransitionEvent).persisted)) return;
    // A window that is shown again also gets the focus.
    if (event.timeStamp - toldAt < 100) return;
    toldAt = event.timeStamp;
    onReturn();
  };
  for (const [target, event] of ENDS) target.addEventListener(event, look);
  return () => {
    for (const [target, event] of ENDS) target.removeEventListener(event, look);
  };
}
