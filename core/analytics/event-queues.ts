import { whenIdle } from './when-idle';

function reportPaint({ name, startTime, duration }: PerformanceEntry) {
  const payload = { eventCategory: 'Performance Metrics', eventAction: name, eventValue: Math.round(startTime + duration) };
  const envelope = { event: 'event', payload };
  whenIdle(() => {
    if (window.isPreRender) return;
    window.dataLayer?.push(envelope);
    window.analBuffer?.push(envelope);
  });
}

/** Opens the queues that scripts of the page report into, and reports when the page was first painted. */
export function openQueues() {
  window.dataLayer ??= [];
  window.analBuffer ??= [];
  if (!('PerformanceObserver' in window && 'requestIdleCallback' in window)) return;
  try {
    const observer = new PerformanceObserver((list) => list.getEntries().forEach(reportPaint));
    observer.observe({ type: 'paint', buffered: true });
  } catch {
    // This web view doesn't tell.
  }
}
