export interface SearchHit<Source> {
  /** The id of the record found. */
  _id: string;
  _source: Source;
  _score?: number | null;
  _index?: string;
  _type?: string;
  sort?: (string | number)[];
}

export interface SearchHits<Source> {
  /** The asked page. */
  hits: SearchHit<Source>[];
  /** On all pages. */
  total: number;
}

/** How many records share each value. */
export interface Facet {
  buckets: { key: string | number; doc_count: number }[];
}
