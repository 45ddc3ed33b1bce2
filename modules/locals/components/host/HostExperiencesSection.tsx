import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import type { PublicHostProfile } from 'core/records/host';
import { ExperienceCard } from 'modules/experience/components/card/ExperienceCard';
import { formatCityName } from 'modules/places/display-names';
import { useAppliedFilters } from 'modules/search/use-applied-filters';
import styles from './HostExperiencesSection.module.css';
import { HostSection } from './HostSection';

interface Props {
  host: PublicHostProfile;
  experiences: readonly SearchHit<Experience>[];
}

/** What can be booked with the host. */
export function HostExperiencesSection({ host, experiences }: Props) {
  const { t } = useTranslation();
  const { adults, children } = useAppliedFilters();
  const city = formatCityName(experiences[0]?._source.clean_city || host.address.city);
  return (
    <HostSection title={t('HostPage.Details.experiences', { city })}>
      <ul className={styles.ExperienceList}>
        {experiences.map(({ _source: experience }) => (
          <li key={experience.id} className={styles.ExperienceItem}>
            <ExperienceCard
              experience={experience}
              forceHost={host.id}
              nrOfAdults={Number(adults?.value ?? 4)}
              nrOfChildren={Number(children?.value ?? 0)}
              analyticsCategory="Host page"
              avatarLabel={t('HostPage.experienceCard.avatarLabel', { nrOfHosts: experience.hosts.length })}
            />
          </li>
        ))}
      </ul>
    </HostSection>
  );
}
