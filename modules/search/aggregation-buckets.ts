import type { PlaceFacets, SearchFacets } from 'core/records/search';
import type { FilterUid } from './search-filters';
import { COUNTED_AS_ACTIVITIES } from './search-store';

type Aggregations = Partial<SearchFacets | PlaceFacets>;

/** The counts that tell about each filter. */
const AGGREGATION_KEYS: Partial<Record<FilterUid, keyof SearchFacets>> = {
  'activityType.activity': 'experienceTypes',
  'subcategory.items[]': 'subcategories',
  'duration.items[]': 'durationRanges',
  'languages.items[]': 'languages',
  'price.items[]': 'priceRanges',
  'tags.items[]': 'tagsBySubCategory',
  'family-friendly': 'is_family_friendly',
  'other.transport_mode.items[]': 'transport_mode',
};

interface Bucket {
  key: string | number;
  doc_count: number;
  tags?: { buckets: { key: string | number; doc_count: number }[] };
}

/**
 * Whether there is an experience for a value of a filter, or for any of its values. Tags are counted within their
 * sub-category, which can be named. For a filter without counts the answer is the given one.
 */
export function hasAggregationBucket(
  aggregations: Aggregations | undefined,
  uid: FilterUid,
  value?: string,
  fallback = false,
  parentKey?: string,
) {
  if (!aggregations) return false;
  const key = AGGREGATION_KEYS[uid];
  if (!key) return fallback;
  const buckets = (aggregations as Record<string, { buckets?: Bucket[] } | undefined>)[key]?.buckets ?? [];
  const isIn = ({ key: parent }: Bucket) =>
    !parentKey || parent === parentKey || (parentKey === 'activities' && COUNTED_AS_ACTIVITIES.includes(String(parent)));
  let sum = 0;
  for (const bucket of buckets) {
    if ((key.startsWith('is_') && bucket.key === 'T') || bucket.key === value) return bucket.doc_count > 0;
    const tag = isIn(bucket) && bucket.tags?.buckets.find((one) => one.key === value);
    if (tag) return tag.doc_count > 0;
    sum += bucket.doc_count;
  }
  return value === undefined && sum > 0;
}
