/*
 * Offers as checkboxes those catalogue languages that the current search's aggregations contain,
 * and keeps the ticked ids locally until they are applied. Applying turns the ids back into a
 * filter with matching sub-options, reports it and lets the parent close before the filter is put
 * to use. Clearing empties the ticks but leaves the popover open.
 */
import { useState } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { hub } from 'core/hub';
import { decodeSegment } from 'core/navigation/paths';
import { hasAggregationBucket } from 'modules/search/aggregation-buckets';
import { applyFilters } from 'modules/search/apply-filters';
import type { CloseSource, OnFilterClose } from 'modules/search/close-source';
import { FilterPopover } from '../FilterPopover';
import { getFilterDefinition } from 'modules/search/catalogue/filter-catalogue';
import { reportItem } from 'modules/search/report-filters';
import { searchStore } from 'modules/search/search-flux';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import styles from './FilterButton.module.css';
import panel from './LanguageFilterPopover.module.css';

const UID = 'languages.items[]';

interface Props {
  initialSelectedLanguages?: readonly number[];
  onClose: OnFilterClose;
}

/** Which languages the host should speak, of those that are spoken at the place. */
export default function LanguageFilterPopover({ initialSelectedLanguages = [], onClose }: Props) {
  // The parent builds a new array on each render, so the first one is kept as the fixed point for
  // the comparison in apply.
  const [initial] = useState(initialSelectedLanguages);
  const [selected, setSelected] = useState(initial);
  // Worked out once per opening, so the list does not change under the visitor's hands when the
  // store does.
  const [offered] = useState(() => {
    const counts = searchStore().getAggregations(hub.flux.store('FiltersStore').getFilters());
    // Catalogue values are encoded path segments, so they are decoded and put in lower case before
    // the lookup among the buckets.
    const isSpoken = (value: string) =>
      hasAggregationBucket(counts?.global.location_filtered, UID, decodeSegment(value).toLowerCase());
    return getFilterDefinition(UID).subOptions.filter(({ value }) => isSpoken(value));
  });

  // A newly ticked id goes to the end, so the order of the ids is the order of the presses.
  const toggle = (id: number, value: string) => {
    reportItem('toggle filter item', decodeSegment(value));
    setSelected(selected.includes(id) ? selected.filter((one) => one !== id) : [...selected, id]);
  };
  const apply = (source: CloseSource) => {
    // Compares without regard to order: starting from [1, 2], unticking 1 and ticking it again
    // gives [2, 1], which has the same length and members and so counts as unchanged.
    if (selected.length === initial.length && selected.every((id) => initial.includes(id))) return onClose(source);
    const definition = getFilterDefinition(UID);
    // Filtering the definition gives the sub-options in catalogue order, whatever the order of the
    // presses.
    const languages = { ...definition, subOptions: definition.subOptions.filter(({ id }) => selected.includes(id)) };
    const values = languages.subOptions.map(({ value }) => value).join(', ');
    const value = { filterCategory: 'local speaks', activeFilters: [languages] };
    // The report carries the choice twice: [3, 7] also becomes an object with the keys 3 and 7,
    // both true.
    const selectedLanguagesObj = Object.fromEntries(selected.map((id) => [id, true]));
    trackEvent(
      { type: 'click', subject: 'apply filter', value, valueString: `local speaks: ${values}` },
      { category: 'Search page', action: 'Filter local speaks', value: { selectedLanguagesArr: selected, selectedLanguagesObj } },
    );
    onClose(source, () => applyFilters({ filtersToAdd: [{ ...languages, value: '' }] }));
  };

  return (
    <FilterPopover name="localSpeaksPopover" className={styles.Popover} onApply={apply} onClear={() => setSelected([])}>
      <div className={panel.Languages}>
        {offered.map(({ id, name, value }) => (
          <Checkbox key={id} id={`language-${id}`} value={id} checked={selected.includes(id)} onChange={() => toggle(id, value)}>
            {name}
          </Checkbox>
        ))}
      </div>
    </FilterPopover>
  );
}
