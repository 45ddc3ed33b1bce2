import { lazy, Suspense } from 'react';
import type { B2BPartner } from 'modules/experience/partners';
import { ExperienceSuggestions } from './ExperienceSuggestions';

const CompanyExperiences = lazy(() => import('./CompanyExperiences'));

/** What else there is: of the partner whose experience it is, else of ours. */
export const MoreExperiences = ({ partner }: { partner?: B2BPartner }) =>
  partner ? (
    <Suspense>
      <CompanyExperiences partner={partner} />
    </Suspense>
  ) : (
    <ExperienceSuggestions />
  );
