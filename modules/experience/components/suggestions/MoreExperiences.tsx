import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useInView } from 'core/browser/use-in-view';
import type { Experience } from 'core/records/experience';
import type { B2BPartner } from 'modules/experience/partners';

const CompanyExperiences = lazy(() => importWithRetry(() => import('./CompanyExperiences')));
const ExperienceSuggestions = lazy(() => importWithRetry(() => import('./ExperienceSuggestions')));

/** What else there is: of the partner whose experience it is, else of ours. Fetched while a reader comes near; search engines never do. */
export function MoreExperiences({ experience, partner }: { experience: Experience; partner?: B2BPartner }) {
  const [watch, isNear] = useInView({ rootMargin: '1500px 0px', triggerOnce: true });
  return (
    <div ref={watch}>
      {(isNear || window.isPreRender) && (
        <Suspense>
          {partner ? (
            <CompanyExperiences experience={experience} partner={partner} />
          ) : (
            <ExperienceSuggestions experience={experience} />
          )}
        </Suspense>
      )}
    </div>
  );
}
