/*
 * Joins loading, bookkeeping and layout for the page of one experience. `ExperienceAtAddress`
 * loads it and calls back, and `ViewedExperience` then announces it, corrects the address if need
 * be and draws the layout. Even before that, the navigation state may tell that the experience is
 * online, which picks the skeleton and starts loading the right layout.
 */
import { useEffect } from 'react';
import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { viewedExperience$ } from 'core/analytics/viewed';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { ExperienceAtAddress } from './ExperienceAtAddress';
import { ExperienceLayout, WIDE, type OnlineLayouts } from './ExperienceLayout';
import { ExperiencePageSkeleton } from './ExperiencePageSkeleton';
import { RecentlyViewedExperiences } from 'modules/experience/recently-viewed';
import { experiencePath, getIdTail } from 'modules/experience/route-id';

/** One experience, and the door to its booking. */
export function ExperiencePage({ online }: { online: OnlineLayouts }) {
  // Only an early hint. Without an experience in the state it is false, and the layout later
  // decides by the loaded record.
  const isOnline = useLocation().state?.experience?.experienceType === 'online';
  useEffect(() => {
    if (isOnline) void (window.innerWidth < WIDE ? online.narrow : online.wide).fetch();
  }, [isOnline, online]);
  return (
    <ExperienceAtAddress skeleton={<ExperiencePageSkeleton isOnline={isOnline} />}>
      {(experience) => <ViewedExperience experience={experience} online={online} />}
    </ExperienceAtAddress>
  );
}

/** Remembers what is looked at, and reports it. */
function ViewedExperience({ experience, online }: { experience: Experience; online: OnlineLayouts }) {
  const { id: routeId = '' } = useParams();
  const { search, hash, state } = useLocation();
  // Runs after the render, so also when that render gave a redirect. The cleanup clears the
  // experience from the new analytics before the next one is set or when the page is left.
  useEffect(() => {
    viewedExperience$.next(experience);
    RecentlyViewedExperiences.store(experience);
    if (!usesNewAnalytics()) return undefined;
    NewAnalytics.setExperience(experience);
    return () => NewAnalytics.resetExperience();
  }, [experience]);

  // A short id alone, or behind an old slug, leads to the address that search engines know.
  if (experience.pretty_url !== routeId && getIdTail(experience.pretty_url) === getIdTail(routeId)) {
    // Query, hash and state go along, so a chosen host or date survives. Once the address equals
    // `pretty_url` the condition fails, which ends the redirecting.
    return <Redirect to={{ pathname: experiencePath(experience), search, hash, state }} />;
  }
  return <ExperienceLayout experience={experience} online={online} />;
}
