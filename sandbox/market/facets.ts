/*
 * Tallies values across many lists into sorted buckets.
 */
import type { Facet } from 'core/records/hits';

/** Counts each value, the most frequent first. */
export function countValues(valueLists: readonly (readonly string[])[]): Facet {
  const counts = new Map<string, number>();
  // A value repeated within one list counts each time.
  for (const value of valueLists.flat()) counts.set(value, (counts.get(value) ?? 0) + 1);
  const buckets = [...counts].map(([key, doc_count]) => ({ key, doc_count }));
  // Equal counts are ordered by key, which keeps the order steady.
  return { buckets: buckets.sort((a, b) => b.doc_count - a.doc_count || a.key.localeCompare(b.key)) };
}
