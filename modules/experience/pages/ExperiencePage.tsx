/*
 * Turns an address into the page of an experience, or into a redirect, a not-found page, a failure
 * with a retry, or a skeleton. The id is checked before anything is loaded, and the order of the
 * checks after loading decides which of these the visitor sees.
 */
import { useEffect } from 'react';
import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { viewedExperience$ } from 'core/analytics/viewed';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { LoadFailed } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { ExperienceLayout } from '../components/page/ExperienceLayout';
import { ExperiencePageSkeleton } from '../components/page/ExperiencePageSkeleton';
import { RecentlyViewedExperiences } from '../recently-viewed';
import { experiencePath, extractShortId, getIdTail, isShortId } from '../route-id';
import { useExperiencePage } from '../use-experience-page';

/** One experience, and the door to its booking. */
export default function ExperiencePage() {
  const { id = '' } = useParams();
  return isShortId(extractShortId(id)) ? <ExperienceAt routeId={id} /> : <NotFoundPage />;
}

function ExperienceAt({ routeId }: { routeId: string }) {
  const { search, hash, state } = useLocation();
  const { status, experience, redirectUrl, retry } = useExperiencePage(routeId, search.includes('live=true'));
  // Stands above the early returns because React needs the same hooks in each render; it copes
  // with null while there is no record.
  useViewed(experience);

  // Comes first because a redirect leaves the store without a record and with an initial status,
  // which would otherwise end in the skeleton.
  if (redirectUrl) return <Redirect key={redirectUrl} to={withCurrentLanguagePrefix(redirectUrl)} />;
  if (status === LOADING_STATUS.NOT_FOUND) return <NotFoundPage />;
  if (status === LOADING_STATUS.FAILED) return <LoadFailed retry={retry} />;
  if (!experience) return <ExperiencePageSkeleton />;
  // A short id alone, or behind an old slug, leads to the address that search engines know.
  if (experience.pretty_url !== routeId && getIdTail(experience.pretty_url) === getIdTail(routeId)) {
    // Query, hash and state go along, so nothing of the visit is lost. Comparing the id tails
    // keeps a record of another experience from redirecting this address.
    return <Redirect to={{ pathname: experiencePath(experience), search, hash, state }} />;
  }
  return <ExperienceLayout experience={experience} />;
}

/** Remembers what was looked at, and reports it. */
function useViewed(experience: Experience | null) {
  // Runs once for each new record object. The cleanup is returned only where the new analytics
  // were told of the experience, and clears it before the next one or on leaving.
  useEffect(() => {
    if (!experience) return undefined;
    viewedExperience$.next(experience);
    RecentlyViewedExperiences.store(experience);
    if (!usesNewAnalytics()) return undefined;
    NewAnalytics.setExperience(experience);
    return () => NewAnalytics.resetExperience();
  }, [experience]);
}
