/*
 * Lists the date button and one block of checkboxes for each filter group, and turns a press into
 * a navigation. The ticks hold no state of their own: they are worked out from filterObject, and a
 * press pushes a new address from which the next filterObject is expected to come. The aggregates
 * decide which options a block receives.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { HostFacets } from 'core/records/host';
import { offeredOptions } from 'modules/locals/offered-options';
import { buildLocalsToggleUrl } from 'modules/search/locals/locals-address';
import {
  LOCALS_FILTER_GROUPS,
  isLocalsOptionSelected,
  type LocalsFilterGroup,
  type LocalsSearchFilters,
} from 'modules/search/locals/locals-filters';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { LocalsDateRangeButton } from './LocalsDateRangeButton';
import styles from './LocalsFiltersPanel.module.css';

interface Props {
  /**
   * Serves both to tick the boxes and to build the next address, so the two agree as long as they
   * get the same object.
   */
  filterObject: LocalsSearchFilters;
  /** Nothing before the first answer. */
  aggregates: HostFacets | null;
}

/** All ways to narrow the search for hosts. */
export function LocalsFiltersPanel({ filterObject, aggregates }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <h2 className={styles.Title}>{t('UserEnvironment.Filters.filters')}</h2>
      <section className={styles.Block}>
        <h3 className={styles.BlockTitle}>{t('Forms.Labels.date')}</h3>
        <LocalsDateRangeButton />
      </section>
      {LOCALS_FILTER_GROUPS.map(({ uid, name }) => (
        <LocalsFilterBlock
          key={uid}
          uid={uid}
          title={name}
          options={offeredOptions(uid, aggregates)}
          filterObject={filterObject}
        />
      ))}
    </>
  );
}

/**
 * The uid and options come from LocalsFilterGroup, the same shape that the filter's dialogs hand
 * back as a choice.
 */
interface BlockProps extends LocalsFilterGroup, Pick<Props, 'filterObject'> {
  title: string;
}

/** The options of one filter that some hosts have. Each press is a search of its own. */
function LocalsFilterBlock({ uid, title, options, filterObject }: BlockProps) {
  // Leaves out the heading as well, so a group without options takes no room in the panel.
  if (options.length === 0) return null;
  return (
    <section className={styles.Block}>
      <h3 className={styles.BlockTitle}>{title}</h3>
      {options.map((option) => (
        <Checkbox
          key={option.id}
          value={option.value}
          className={styles.Filter}
          checked={isLocalsOptionSelected(filterObject.activeFilters, uid, option)}
          onChange={() => {
            // Reported before the navigation, with the option's value rather than its translated
            // name. Ticking and unticking are reported alike.
            Analytics.track('Local Search', `Filter ${uid}`, option.value);
            // A push rather than a replacement, so the back button undoes one press at a time. The
            // address is built from the filters of this render, which keeps the other choices in
            // it.
            browserHistory.push(`/l${buildLocalsToggleUrl(uid, option, filterObject)}`);
          }}
        >
          {option.name}
        </Checkbox>
      ))}
    </section>
  );
}
