/*
 * Shows the hosts behind a list of results in a slider inside a Band, with a link to the search
 * for locals where that can be built. The component is memoized, so hosts and filters should keep
 * their identity while nothing changes.
 */
import { memo } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { ExperienceHost } from 'core/records/host';
import { canSearchLocals, toLocalsSearch } from 'modules/discovery/locals-search';
import { formatCityName, formatCountryName } from 'modules/places/display-names';
import type { SearchFilters } from 'modules/search/search-filters';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Band } from '../Band';
import styles from './HostSlider.module.css';
import { LocalsSlider } from './LocalsSlider';

/**
 * With fewer hosts than this the whole band is left out, link included.
 */
const FEWEST = 4;

interface Props {
  /** In the order in which they are shown. */
  hosts: readonly ExperienceHost[];
  filters: SearchFilters;
  /**
   * How many hosts the slider gets; without it, all of them. With a limit, the link appears only
   * if some are cut off: at a limit of 10, 11 hosts bring it and 10 don't.
   */
  limit?: number;
  hasMoreResultsBelow?: boolean;
}

/** The people behind the results, and the way to all the others at the place. */
export const HostSlider = memo(function HostSlider({ hosts, filters, limit, hasMoreResultsBelow }: Props) {
  const { country, city } = filters;
  if (hosts.length < FEWEST) return null;
  return (
    <Band hasMoreResultsBelow={hasMoreResultsBelow}>
      <LocalsSlider
        country={country ?? ''}
        city={city}
        locals={hosts.slice(0, limit)}
        destination={formatCityName(city) || formatCountryName(country)}
      />
      {(!limit || hosts.length > limit) && canSearchLocals(filters) && <SeeAllLink filters={filters} />}
    </Band>
  );
});

function SeeAllLink({ filters }: { filters: SearchFilters }) {
  const { t } = useTranslation();
  // Called in a component of its own, so it runs only for filters that canSearchLocals has
  // accepted.
  const { address, isForFamilies, language } = toLocalsSearch(filters);
  const text = () => {
    // Families come before the language: with both chosen, the text names families only.
    if (isForFamilies) return t('SearchPage.HostSlider.viewAllFamilyFriendly');
    return language ? t('SearchPage.HostSlider.viewAllLanguage', { language }) : t('SearchPage.HostSlider.viewAll');
  };
  return (
    <p className={styles.SeeAllLink}>
      <LinkButton invertedBorder to={withCurrentLanguagePrefix(address)}>
        {text()}
      </LinkButton>
    </p>
  );
}
