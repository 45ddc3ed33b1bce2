/*
 * Explains why there is nothing to show and offers one way on. The filters are sorted into three
 * questions: is the page past the first, is anything refined, and are days chosen. The text and
 * the button are both picked from those answers, so the two have to be changed together.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { hasRefiningFilters } from 'modules/discovery/refining-filters';
import { resetFilters } from 'modules/discovery/reset-filters';
import { getChosenDays } from 'modules/search/date-filter-text';
import type { SearchFilters } from 'modules/search/search-filters';
import { Button } from 'modules/ui/components/buttons/Button';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { AllExperiencesLink } from './AllExperiencesLink';
import styles from './NoMoreResults.module.css';

interface Props {
  filters: SearchFilters;
  title?: string;
  /** Goes on with less than was chosen. */
  onClear?: () => void;
}

/** Nothing fits all that was chosen: the guest may choose less, or another place where there is nothing less to choose. */
export function NoMoreResults({ filters, title, onClear = resetFilters }: Props) {
  const { t } = useTranslation();
  const { country, city, page = 1 } = filters;
  const isRefined = hasRefiningFilters(filters);
  // Days count here only when they are the sole thing to clear. With refining filters the button
  // speaks of filters in general, though both buttons call the same `onClear`.
  const days = isRefined ? '' : getChosenDays(filters);
  const isPastEnd = page > 1;
  const why = days && !isPastEnd ? t('SearchResults.nothingOnDays', { days }) : t('SearchResults.noMoreResults');
  // The order of the checks matters. On page 3 the guest gets a link to everything at the place,
  // even with filters chosen. On page 1 filters or days give a button that clears them, and with
  // neither there is nothing to clear, so the link leads to the search of the whole world.
  const wayOn = () => {
    if (isPastEnd) return <AllExperiencesLink city={city} country={country} />;
    if (isRefined || days) {
      return (
        <Button invertedBorder onClick={onClear}>
          {t(days ? 'SearchPage.DateFilter.clearDates' : 'SearchResults.clearFilters')}
        </Button>
      );
    }
    return (
      <LinkButton invertedBorder to={withCurrentLanguagePrefix('/s/')}>
        {t('SearchPage.SearchResults.removeFilterNoticeTextAll')}
      </LinkButton>
    );
  };
  return (
    <PageContainer>
      <div className={styles.NoMoreResults} role="status">
        <p className={styles.Title}>{title ?? why}</p>
        {isRefined && !isPastEnd && <p>{t('SearchPage.SearchResults.noResults')}</p>}
        {wayOn()}
      </div>
    </PageContainer>
  );
}
