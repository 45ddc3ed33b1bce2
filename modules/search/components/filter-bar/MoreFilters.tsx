/*
 * Lays out the desktop panel of further filters, while useMoreFilters holds the choice, the result
 * count and the handlers. Escape, a press outside, Enter and the apply button all end in the same
 * apply, which differs just in the source it is told; clearing is the one way out that does not
 * keep the choice. The keyword field and the top filters are there from the start, and the groups
 * follow once the place's aggregations are known.
 */
import { useWindowEvent } from 'core/browser/use-window-event';
import { useTranslation } from 'core/i18n/use-translation';
import type { OnFilterClose } from 'modules/search/close-source';
import { KeywordSearch } from '../filters/KeywordSearch';
import { useMoreFilters } from '../filters/use-more-filters';
import { FILTER_DEFINITIONS } from 'modules/search/catalogue/filter-catalogue';
import type { FilterUid, SearchFilter } from 'modules/search/search-filters';
import { Button } from 'modules/ui/components/buttons/Button';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { Popover } from 'modules/ui/components/layers/Popover';
import { useLastApply } from '../use-last-apply';
import { FilterGroup } from './FilterGroup';
import styles from './MoreFilters.module.css';

const TOP_FILTER_UIDS: readonly FilterUid[] = ['family-friendly', 'instantconfirmation'];
/**
 * The order on screen is that of FILTER_DEFINITIONS; the list of uids merely selects.
 */
const TOP_FILTERS = FILTER_DEFINITIONS.filter(({ uid }) => TOP_FILTER_UIDS.includes(uid));

interface Props {
  initialSelectedFilters: readonly SearchFilter[];
  onClose: OnFilterClose;
}

/** All further filters of the place, with what they would find. */
export default function MoreFilters(props: Props) {
  const { t, rich } = useTranslation();
  // The whole result is also spread into KeywordSearch, so the names of the keyword fields and
  // handlers in the hook must match that component's props.
  const filters = useMoreFilters(props);
  // Undefined until there is a model. Tours and activities disappear when they have no options.
  // Transport modes come with a toggle for all of them, which is overridden with undefined below
  // so that their name stays plain text.
  const { groups } = filters;
  useLastApply(filters.apply);

  // Enter applies, unless it adds a keyword or belongs to what has the focus.
  useWindowEvent('keydown', (event) => {
    const focused = document.activeElement;
    // A focused button answers Enter by itself, and a filled field needs it too. With "wine"
    // typed, the key going down is ignored here and KeywordSearch adds the word on key up,
    // emptying the field; the next Enter finds it empty and applies.
    const isOwn = focused instanceof HTMLButtonElement || (focused instanceof HTMLInputElement && focused.value);
    if (event.key !== 'Enter' || isOwn) return;
    event.preventDefault(); // the button that opens the panel has the focus by then, and would open it again
    filters.apply('enter button');
  });

  return (
    <Popover
      show
      underNavbar
      name="moreFilterPopover"
      className={styles.MoreFilters}
      onClose={() => filters.apply('escape button')}
      onOutSideClick={() => filters.apply('outside click')}
    >
      <div className={styles.First}>
        <KeywordSearch {...filters} />
        <div className={styles.TopFilters}>
          {TOP_FILTERS.map((filter) => (
            <Checkbox
              key={filter.uid}
              id={`more-${filter.uid}`}
              value={filter.name}
              checked={filters.isOn(filter)}
              onChange={() => filters.onFilterToggle(filter)}
            >
              {filter.name}
            </Checkbox>
          ))}
        </div>
      </div>
      {groups && (
        <div className={styles.Groups}>
          {groups.tours.options.length > 0 && <FilterGroup {...groups.tours} />}
          {groups.activities.options.length > 0 && <FilterGroup {...groups.activities} />}
          <FilterGroup {...groups.transportModes} onToggleAll={undefined} />
          <div>
            <FilterGroup {...groups.prices} />
            <FilterGroup {...groups.durations} />
          </div>
        </div>
      )}
      <div className={styles.Last}>
        <Button plain type="button" onClick={filters.clear}>
          {t('Common.Clear')}
        </Button>
        <p className={styles.Count} aria-live="polite">
          {rich('UserEnvironment.Filters.apply', {
            amount: <b key="amount">{filters.amountOfResults ?? ''}</b>,
            count: filters.amountOfResults,
          })}
        </p>
        <span className={styles.Divider}>|</span>
        <Button type="button" onClick={() => filters.apply('apply button')}>
          {t('Common.Apply')}
        </Button>
      </div>
    </Popover>
  );
}
