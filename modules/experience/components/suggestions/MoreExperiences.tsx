import type { B2BPartner } from 'modules/experience/partners';
import { CompanyExperiences } from './CompanyExperiences';
import { ExperienceSuggestions } from './ExperienceSuggestions';

/** What else there is: of the partner whose experience it is, else of ours. */
export const MoreExperiences = ({ partner }: { partner?: B2BPartner }) =>
  partner ? <CompanyExperiences partner={partner} /> : <ExperienceSuggestions />;
