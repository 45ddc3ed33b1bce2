/** By then a page that has just changed has been read out, and a dialog that hid everything else is closed. */
const PAUSE = 500;

let region: HTMLElement | undefined;

function makeRegion() {
  const made = document.createElement('div');
  made.setAttribute('role', 'status');
  made.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  return document.body.appendChild(made);
}

/** Has screen readers say what others see by themselves: that a change went well, on the page that it led to. */
export function announce(message: string) {
  region ??= makeRegion();
  region.textContent = '';
  setTimeout(() => (region!.textContent = message), PAUSE);
}
