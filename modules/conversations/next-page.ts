import type { InboxListState } from './inbox-state';

const SIZE = 10;

/** The first page, as lists ask for it when they open. */
export const FIRST_PAGE = { page: 1, pageSize: SIZE };

/** A first page as long as what is here, whose place it takes. */
export const pageCovering = ({ data }: InboxListState) => ({
  page: 1,
  pageSize: Math.max(1, Math.ceil(data.length / SIZE)) * SIZE,
});

/** The page that begins where the list ends, or just before. */
export const nextPage = ({ data }: InboxListState) => ({ page: Math.floor(data.length / SIZE) + 1, pageSize: SIZE });
