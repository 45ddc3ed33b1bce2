/*
 * Offers the languages of one catalogue filter as checkboxes and applies the ticked ones together.
 * The ticked ids sit in local state, starting from the filter found in the FiltersStore. Only the
 * button hands them to applyFilters, so stepping back drops the changes.
 */
import { useState } from 'react';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Button } from 'modules/ui/components/buttons/Button';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { applyFilters } from '../apply-filters';
import { createEmptyFilter, getFilterDefinition } from '../catalogue/filter-catalogue';
import { FilterScreen } from '../components/FilterScreen';
import { findFilter } from '../search-filters';
import styles from './LocalSpeaksModal.module.css';

const UID = 'languages.items[]';

/** Which languages the host should speak, on a phone. */
export default function LocalSpeaksModal() {
  const { t } = useTranslation();
  const { name, subOptions: languages } = getFilterDefinition(UID);
  const [chosen, setChosen] = useState(() => {
    const applied = findFilter(hub.flux.store('FiltersStore').getFilters().activeFilters, UID);
    return applied?.subOptions.map(({ id }) => id) ?? [];
  });
  // A new id goes to the end, so one that is taken off and ticked again loses its place: toggling
  // 3 twice turns [3, 5] into [5, 3].
  const toggle = (id: number) => setChosen(chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id]);
  // Running over the chosen ids instead of the languages keeps the order of ticking. An id that
  // the catalogue doesn't have adds nothing.
  const apply = () => {
    // The first one chosen stays first: results are shown in it.
    const subOptions = chosen.flatMap((id) => languages.filter((language) => language.id === id));
    // With nothing ticked, the filter is still handed over, with empty subOptions.
    applyFilters({ filtersToAdd: [{ ...createEmptyFilter(UID), subOptions, value: '' }], replace: true });
  };
  return (
    <FilterScreen
      title={name}
      onBack={() => browserHistory.goBack()}
      footer={
        <Button gradient fullWidth onClick={apply}>
          {t('Common.Apply')}
        </Button>
      }
    >
      {languages.map((language) => (
        <Checkbox
          key={language.id}
          id={`language-${language.id}`}
          value={language.id}
          className={styles.LanguageCheckbox}
          checked={chosen.includes(language.id)}
          onChange={() => toggle(language.id)}
        >
          {language.name}
        </Checkbox>
      ))}
    </FilterScreen>
  );
}
