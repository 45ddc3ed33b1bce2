/** Where the cards stand when they are in line, in percent of their row's height. */
const IN_LINE = -50;
/** So far above the row's top edge, in pixels, the cards have come into line. */
const REFERENCE = 500;
/** How much lower the first two cards begin. The third never moves. */
const AMPLITUDES = [60, 30] as const;

/** How far the first two cards of the row are moved, in percent of its height, while the page is scrolled past it. */
export function parallaxOffsets(listTop: number, scrollY: number, windowHeight: number) {
  const toGo = Math.max(listTop - REFERENCE - scrollY, 0);
  const arrived = Math.max((windowHeight - toGo) / windowHeight, 0);
  return AMPLITUDES.map((amplitude) => IN_LINE + amplitude * (1 - Math.sqrt(arrived)));
}
