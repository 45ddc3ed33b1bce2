import { lazy, Suspense } from 'react';
import { useInView } from 'core/browser/use-in-view';
import type { B2BPartner } from 'modules/experience/partners';

const CompanyExperiences = lazy(() => import('./CompanyExperiences'));
const ExperienceSuggestions = lazy(() => import('./ExperienceSuggestions'));

/** What else there is: of the partner whose experience it is, else of ours. Fetched while a reader comes near. */
export function MoreExperiences({ partner }: { partner?: B2BPartner }) {
  const [watch, isNear] = useInView({ rootMargin: '1500px 0px', triggerOnce: true });
  return (
    <div ref={watch}>
      {isNear && <Suspense>{partner ? <CompanyExperiences partner={partner} /> : <ExperienceSuggestions />}</Suspense>}
    </div>
  );
}
