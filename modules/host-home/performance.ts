import type { HostPerformanceStat } from 'core/records/host';

type StatId = HostPerformanceStat['id'];
/** What has been read of a host's figures, or nothing yet. */
export type Performance = readonly HostPerformanceStat[] | undefined;

/** A figure without score and bounds until it is there. */
export const getPerformanceStat = (performance: Performance, id: StatId): Partial<HostPerformanceStat> =>
  performance?.find((stat) => stat.id === id) ?? {};

/** Nothing where there is no number, or none to speak of. */
export const writeFigure = (number: number | null | undefined, before = '', after = '') =>
  number ? `${before}${number}${after}` : '';

/** A score has to be above its lower bound or, without one, below its upper bound. */
export function isStatOnTarget(performance: Performance, id: StatId) {
  const { score = NaN, lowerBound, upperBound } = getPerformanceStat(performance, id);
  return lowerBound !== undefined ? score > (lowerBound ?? 0) : score < (upperBound ?? NaN);
}

/** How one or several figures stand; nothing is said while one of them is missing. */
export function verdictOn(performance: Performance, ...ids: readonly StatId[]) {
  if (!ids.every((id) => typeof getPerformanceStat(performance, id).score === 'number')) return undefined;
  return ids.every((id) => isStatOnTarget(performance, id)) ? 'good' : 'warning';
}
export type Verdict = ReturnType<typeof verdictOn>;
