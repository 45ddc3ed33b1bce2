/*
 * Says that no host fits and offers a link to the same place without filters.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { LocalsSearchPathCompiler } from 'modules/search/locals/locals-address';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import styles from './NoLocalsFound.module.css';

/** Nobody fits, with the way back to all hosts of the place. */
export function NoLocalsFound({ country, city }: Pick<LocalsSearchFilters, 'country' | 'city'>) {
  const { t } = useTranslation();
  // The path is compiled from country and city alone. Leaving the filters out of the address is
  // all the clearing there is, with no state to reset.
  return (
    <div className={styles.NoResults}>
      <p className={styles.Text}>{t('SearchResults.noLocalsFound')}</p>
      <LinkButton invertedBorder to={`/l${LocalsSearchPathCompiler.compile({ country, city })}`}>
        {t('SearchResults.clearFilters')}
      </LinkButton>
    </div>
  );
}
