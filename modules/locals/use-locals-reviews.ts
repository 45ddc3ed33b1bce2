import { getReviewsByHosts } from 'core/api/reviews';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { FoundHost } from 'core/records/host';
import type { SearchHit } from 'core/records/hits';

/** As many hosts as one page of the search has: further pages ask nothing new. */
const MOST = 18;
const reviewsOfHosts = question(getReviewsByHosts);

/** What guests say about the first hosts found. */
export function useLocalsReviews(hosts: readonly SearchHit<FoundHost>[]) {
  const { language } = useTranslation();
  const urls = hosts.slice(0, MOST).flatMap(({ _source: { pretty_url } }) => pretty_url || []);
  return useLoad(reviewsOfHosts(urls, language), { enabled: urls.length > 0, staleTime: Infinity });
}
