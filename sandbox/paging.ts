import type { ListMeta } from 'core/records/list-reply';

/** A whole number from `least` on in a query, or the usual one. */
export function countIn(query: URLSearchParams, name: string, usual: number, least = 1) {
  const value = Math.floor(Number(query.get(name) || NaN));
  return value >= least ? value : usual;
}

/** Which stretch of a list a query asks for. Pages count from 1. */
export function pageOf(query: URLSearchParams, usualSize: number, sizeName = 'pagesize') {
  const size = Math.min(countIn(query, sizeName, usualSize), 100);
  const number = countIn(query, 'page', 1);
  return { size, number, cut: <Item>(items: readonly Item[]) => items.slice((number - 1) * size, number * size) };
}

/** What stands beside a page of a list. The backend sends these numbers as text. */
export const metaOf = ({ number, size }: { number: number; size: number }, total: number): ListMeta => ({
  page: String(number),
  pageSize: String(size),
  totalHits: String(total),
  totalPages: String(Math.ceil(total / size) || 0),
});
