/*
 * Renders a paragraph with a single link to a search for hosts. The address is "/l" followed by
 * the path compiled from place and filters, and the label names the city, or the country when the
 * city is empty. The host search page passes no filters, so there it leads out of a narrowed
 * search.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { placeNameOf } from 'modules/locals/place-name';
import { LocalsSearchPathCompiler } from 'modules/search/locals/locals-address';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import styles from './ViewAllLocalsButton.module.css';

/** Leads to all hosts of the place, or with filters to all that fit. */
export function ViewAllLocalsButton({
  country,
  city,
  activeFilters,
}: Pick<LocalsSearchFilters, 'country' | 'city'> & Partial<LocalsSearchFilters>) {
  const { t } = useTranslation();
  return (
    <p className={styles.ButtonContainer}>
      <LinkButton invertedBorder to={`/l${LocalsSearchPathCompiler.compile({ country, city, activeFilters })}`}>
        {t('SearchResults.viewAllLocalsInLocation', { location: placeNameOf({ country, city }) })}
      </LinkButton>
    </p>
  );
}
