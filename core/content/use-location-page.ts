import { isPending, LOADING_STATUS } from 'core/constants/loading-status';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { getLocationPageDocument, NO_LOCATION_PAGE, type LocationPageContent } from './location-page';

const locationPage = question(getLocationPageDocument);

/** What editors have written for the page named by `uid`; empty until it is there, and when it can't be had. */
export function useLocationPage({ uid, shouldFetch }: { uid: string; shouldFetch: boolean }): LocationPageContent & {
  isPrismicLoading: boolean;
  /** Asks once more, after a failure. */
  retry?: () => void;
} {
  const { status, data = NO_LOCATION_PAGE, retry } = useLoad(locationPage(uid), { enabled: shouldFetch });
  const isPrismicLoading = shouldFetch && isPending(status);
  return { ...data, isPrismicLoading, ...(status === LOADING_STATUS.FAILED && { retry }) };
}
