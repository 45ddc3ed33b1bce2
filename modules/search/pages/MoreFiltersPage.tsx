/*
 * Shows the further filters of the current search and applies them with one button. The page first
 * looks for a stored result for the filters in the FiltersStore: without one it navigates away,
 * with one it mounts MoreFilter. There a single useMoreFilters object feeds the keyword field, the
 * blocks, the reset button and the footer, so they all work on the same selection.
 */
import { useEffect } from 'react';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Button } from 'modules/ui/components/buttons/Button';
import { getFilterDefinition } from '../catalogue/filter-catalogue';
import { KeywordSearch } from '../components/filters/KeywordSearch';
import { FilterOptionButton, MoreFilterMultiBlock } from '../components/filters/MoreFilterMultiBlock';
import styles from '../components/filters/MoreFilterMultiBlock.module.css';
import { ThreeStepFilter } from '../components/filters/ThreeStepFilter';
import { useMoreFilters } from '../components/filters/use-more-filters';
import { FilterScreen } from '../components/FilterScreen';
import { searchStore } from '../search-flux';
import type { SearchFilter } from '../search-filters';

/** To the search from which the filters were opened before the page was loaded anew, or else to the choice of a place. */
function BackToSearch() {
  // Navigation is a side effect and has to wait until after rendering; the empty dependency list
  // keeps later renders from going back again.
  useEffect(() => browserHistory.goBack('/filter/location/'), []);
  return null;
}

/** All further filters of the place, on a phone. There has to be a search that they belong to. */
export default function MoreFiltersPage() {
  const filters = hub.flux.store('FiltersStore').getFilters();
  // Decided out here so that the hooks of MoreFilter run only when there is a result, without
  // being called conditionally in one component.
  if (!searchStore().getSearchResult(filters)) return <BackToSearch />;
  return <MoreFilter initialSelectedFilters={filters.activeFilters} />;
}

function MoreFilter({ initialSelectedFilters }: { initialSelectedFilters: readonly SearchFilter[] }) {
  const { t } = useTranslation();
  const filters = useMoreFilters({ initialSelectedFilters });
  const { groups } = filters;
  // Each of these two is switched on or off as a whole, so they are drawn from their catalogue
  // definitions, while isOn tells whether they are chosen.
  const others = [getFilterDefinition('family-friendly'), getFilterDefinition('instantconfirmation')];

  // The keyword field is there at once, but the blocks wait for groups. Until amountOfResults is
  // known the button text gets an empty amount; ?? lets a real 0 through, which || would blank
  // out.
  return (
    <FilterScreen
      title={t('UserEnvironment.Filters.filters')}
      onBack={() => browserHistory.goBack()}
      actions={
        <Button plain className={styles.Reset} onClick={filters.clear}>
          {t('UserEnvironment.Filters.reset')}
        </Button>
      }
      footer={
        <Button gradient fullWidth onClick={() => filters.apply('apply button')}>
          {t('UserEnvironment.Filters.apply', { amount: filters.amountOfResults ?? '' })}
        </Button>
      }
    >
      <KeywordSearch {...filters} />
      {groups && (
        <>
          <MoreFilterMultiBlock {...groups.tours} />
          <MoreFilterMultiBlock {...groups.activities} />
          <MoreFilterMultiBlock {...groups.transportModes} />
          <ThreeStepFilter {...groups.prices} />
          <ThreeStepFilter {...groups.durations} />
          <section className={styles.Block}>
            <h2 className={styles.Name}>{t('UserEnvironment.Filters.otherFilters')}</h2>
            <div className={styles.Options}>
              {others.map((filter) => (
                <FilterOptionButton
                  key={filter.uid}
                  name={filter.name}
                  value={String(filter.value)}
                  checked={filters.isOn(filter)}
                  onClick={() => filters.onFilterToggle(filter)}
                />
              ))}
            </div>
          </section>
        </>
      )}
    </FilterScreen>
  );
}
