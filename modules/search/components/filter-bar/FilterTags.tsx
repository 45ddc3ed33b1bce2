/*
 * Shows a pill for each removable item among the active filters, and a press hands the item to
 * toggleFilterItem together with the filters it was drawn from. There is no local state, so a pill
 * goes away when new activeFilters arrive without it.
 */
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { getRemovableFilters, toggleFilterItem } from 'modules/search/chosen-filters';
import type { SearchFilter } from 'modules/search/search-filters';
import styles from './FilterButton.module.css';
import bar from './FilterTags.module.css';

/** What else was chosen, each to be taken away by a press. */
export function FilterTags({ activeFilters }: { activeFilters: readonly SearchFilter[] }) {
  const removable = getRemovableFilters(activeFilters);
  // Without this the empty wrapper would stay in the bar.
  if (removable.length === 0) return null;
  return (
    <div className={bar.FilterTags}>
      {removable.map((item) => (
        <button
          key={`${item.filter.uid} ${item.option?.value}`}
          type="button"
          className={styles.Pill}
          onClick={() => toggleFilterItem(item, activeFilters)}
        >
          {item.name}
          <CrossIcon width={8} height={8} />
        </button>
      ))}
    </div>
  );
}
