import { whenIdle } from './when-idle';

const waiting: (() => void)[] = [];

/** Reports something once the page rests. Where the press that is reported leads elsewhere, the page may not rest before it goes. */
export function reportSoon(report: () => void) {
  waiting.push(report);
  whenIdle(() => waiting.shift()?.());
}

/** The last that a page hears before it is left, closed or put away. */
document.addEventListener('visibilitychange', () => {
  if (document.visibilityState === 'hidden') for (const report of waiting.splice(0)) report();
});
