import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { resetFilters } from 'modules/discovery/reset-filters';
import type { SearchFilters } from 'modules/search/search-filters';
import { Button } from 'modules/ui/components/buttons/Button';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './NoMoreResults.module.css';

/** Nothing fits all that was chosen: the guest may choose less, or another place where there is nothing less to choose. */
export function NoMoreResults({ filters, title }: { filters: SearchFilters; title?: string }) {
  const { t } = useTranslation();
  const canClear = filters.activeFilters.some(
    ({ uid, value, subOptions }) => uid !== 'adults' && uid !== 'children' && (value || subOptions.length),
  );
  return (
    <PageContainer>
      <div className={styles.NoMoreResults} role="status">
        <p className={styles.Title}>{title ?? t('SearchResults.noMoreResults')}</p>
        {canClear ? (
          <>
            <p>{t('SearchPage.SearchResults.noResults')}</p>
            <Button invertedBorder onClick={resetFilters}>
              {t('SearchResults.clearFilters')}
            </Button>
          </>
        ) : (
          <LinkButton invertedBorder to={withCurrentLanguagePrefix('/s/')}>
            {t('SearchPage.SearchResults.removeFilterNoticeTextAll')}
          </LinkButton>
        )}
      </div>
    </PageContainer>
  );
}
