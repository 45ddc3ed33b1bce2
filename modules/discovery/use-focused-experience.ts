/*
 * Loads the experience named in the query of a framed page and reports to analytics whether it
 * could be shown. The question catches its own failure, and the hook tracks a success once the
 * data is there.
 */
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { getExperience } from 'core/api/experiences';
import { IFRAME_EXPERIENCE_ID_PARAM } from 'core/constants/search';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { isApiError } from 'core/http/api-client';
import { useTranslation } from 'core/i18n/use-translation';
import { useQueryValues } from 'core/navigation/router';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';

const focusedExperience = question((id: string, language: string, category: string) =>
  getExperience(id, language).catch((failure: unknown) => {
    // Only an error of the API has a status to report; others are logged with an empty reason.
    const reason = isApiError(failure) ? { status: failure.status, message: failure.statusText } : {};
    Analytics.logError(category, 'LandingPageError', { experienceId: id, reason });
    // A failure becomes an answer of null, so the page goes on without a focused experience.
    return null;
  }),
);

/** The experience that a partner's page, with this one in its frame, wants to see first. */
export function useFocusedExperience() {
  const { language } = useTranslation();
  const query = useQueryValues();
  const experienceId = query.get(IFRAME_EXPERIENCE_ID_PARAM) ?? '';
  const category = query.get('utm_source') || 'iFrame';
  const load = useLoad(focusedExperience(experienceId, language, category), { enabled: !!experienceId, staleTime: Infinity });
  const { status, data } = load;
  // A boolean, so that new data for the same experience is not tracked again.
  const isShown = !!data;
  useEffect(() => {
    if (isShown) Analytics.track(category, 'LandingPageShown', { experienceId });
  }, [isShown, category, experienceId]);
  // Without an id nothing is asked for, so the status alone must not count as loading.
  return { focusedExperience: data ?? undefined, isLoading: !!experienceId && status === LOADING_STATUS.LOADING };
}
