/** A page that never rests, such as one with an endless animation on a slow phone, is interrupted after this long. */
const PATIENCE = 4000;

/** Does something once the page has nothing better to do; where the web view can't tell, after a number of milliseconds. */
export function whenIdle(work: () => void, otherwiseAfter = 0) {
  if ('requestIdleCallback' in window) window.requestIdleCallback(() => work(), { timeout: PATIENCE });
  else setTimeout(work, otherwiseAfter);
}
