/*
 * Lists up to eight experiences of a partner company as cards in the partner's colours, leaving
 * out the one whose page this is. The heading and the line with the partner's name stand even when
 * no cards are left.
 */
import type { Experience } from 'core/records/experience';
import type { B2BPartner } from 'modules/experience/partners';
import { useCompanyExperiences } from 'modules/experience/use-company-experiences';
import { ExperienceSectionTitle } from '../sections/ExperienceSectionTitle';
import { BrandedExperienceCard } from '../card/BrandedExperienceCard';
import { CardRow } from 'modules/ui/components/pictures/CardRow';
import styles from './CompanyExperiences.module.css';

/** The experiences that a partner company recommends, in place of our own suggestions. */
export default function CompanyExperiences({ experience: shown, partner }: { experience: Experience; partner: B2BPartner }) {
  const { companyId, name, logoInBar, logoForWhite, brandColor } = partner;
  const { data } = useCompanyExperiences({ pageSize: 8, companyId });
  // Taken out after loading, so the row can be one short: if the shown experience is among the
  // eight, seven cards remain.
  const others = data.filter(({ id }) => id !== shown.id);
  return (
    <section>
      <ExperienceSectionTitle>Other experiences</ExperienceSectionTitle>
      <p className={styles.Line}>Recommended by {name}</p>
      <CardRow>
        {others.map((experience) => (
          <li key={experience.id}>
            <BrandedExperienceCard experience={experience} logoInBar={logoInBar} logo={logoForWhite} brandColor={brandColor} />
          </li>
        ))}
      </CardRow>
    </section>
  );
}
