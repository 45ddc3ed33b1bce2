/** A record that a list refers to. Both ids are the same. */
export type Related<Type extends string, Item> = Item & { id: string; _id: string; _type: Type };

/** Pages count from 1. The backend sends the numbers as text now and then. */
export interface ListMeta {
  page: number | string;
  pageSize: number | string;
  totalHits: number | string;
  totalPages: number | string;
}

/** A list of the backend's third version: entries, and beside them the records that the caller asked to include. */
export interface ListReply<Entry, Relation = never> {
  data: Entry[];
  relations: Relation[];
  meta?: ListMeta;
}
