/*
 * Loads the host's experiences and lists them as cards under a title that names the city. The
 * title stands outside Loaded, so it is there while the list is still on its way. The cards get
 * the host's id as forceHost, together with the size of the party from the search.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { PublicHostProfile } from 'core/records/host';
import { hasNothing } from 'core/store/load-entry';
import { ExperienceCard } from 'modules/experience/components/card/ExperienceCard';
import { useHostExperiences } from 'modules/experience/use-host';
import { Loaded } from 'modules/page/components/Loaded';
import { formatCityName } from 'modules/places/display-names';
import { useAppliedFilters } from 'modules/search/use-applied-filters';
import styles from './HostExperiencesSection.module.css';
import { HostSection } from './HostSection';

/** What can be booked with the host. */
export function HostExperiencesSection({ host }: { host: PublicHostProfile }) {
  const { t } = useTranslation();
  // The filter values are turned into numbers for the cards. Without a filter a card counts with 4
  // adults and 0 children.
  const { adults, children } = useAppliedFilters();
  const load = useHostExperiences(host.pretty_url);
  // Drops the title too when there is nothing to list. It stands below the hooks because these
  // must run on every render.
  if (hasNothing(load)) return null;
  // Until the list is there, the city comes from the host's address. The double bar also passes
  // over an empty clean_city, which would leave a gap in the title.
  const city = formatCityName(load.data?.[0]?._source.clean_city || host.address.city);
  // The avatar label counts the other hosts of an experience: with 3 hosts it is given 2.
  return (
    <HostSection title={t('HostPage.Details.experiences', { city })}>
      <Loaded from={load}>
        {(experiences) => (
          <ul className={styles.ExperienceList}>
            {experiences.map(({ _source: experience }) => (
              <li key={experience.id} className={styles.ExperienceItem}>
                <ExperienceCard
                  experience={experience}
                  forceHost={host.id}
                  nrOfAdults={Number(adults?.value ?? 4)}
                  nrOfChildren={Number(children?.value ?? 0)}
                  analyticsCategory="Host page"
                  avatarLabel={t('HostPage.experienceCard.avatarLabel', { nrOfHosts: experience.hosts.length - 1 })}
                />
              </li>
            ))}
          </ul>
        )}
      </Loaded>
    </HostSection>
  );
}
