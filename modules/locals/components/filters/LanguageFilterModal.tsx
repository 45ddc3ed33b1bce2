/*
 * Lets the guest tick languages in a modal and writes them into the search filters on saving. Two
 * orders are kept apart: the list on screen follows the filter group, while the chosen values keep
 * the order of pressing. The choice starts from the address and becomes local with the first
 * press, so closing without saving leaves the search untouched.
 */
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { offeredOptions } from 'modules/locals/offered-options';
import { LOCALS_FILTER_GROUPS, optionsOf } from 'modules/search/locals/locals-filters';
import { useLocalsSearch } from 'modules/search/locals/use-locals-search';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { ChooserModal } from 'modules/ui/components/layers/ChooserModal';
import styles from './LanguageFilterModal.module.css';
import type { LocalSearchModalProps } from './LocalSearchModals';
import { useFilterChoice } from './use-filter-choice';

const { options: languages } = LOCALS_FILTER_GROUPS.find(({ uid }) => uid === 'languages')!;

/** Which languages the host should speak, on a phone. The first one chosen leads the address. */
export default function LanguageFilterModal({ onClose }: LocalSearchModalProps) {
  const { t } = useTranslation();
  const { filterObject, choose } = useFilterChoice();
  // Searches with the filters of the address, not with the unsaved ticks, so ticking a box doesn't
  // change which languages are on offer.
  const { aggregates } = useLocalsSearch(filterObject);
  const offered = offeredOptions('languages', aggregates);
  /** In an order that no answer changes. */
  const listed = languages.filter((language) => offered.includes(language));
  /** Nothing until somebody presses: the address may still be read. */
  const [picked, setPicked] = useState<readonly string[]>();
  // Values and not options, since the checkboxes and the tracking work with values. A language
  // from the address that is no longer offered has no checkbox, but it stays in here and is saved
  // again.
  const chosen = picked ?? optionsOf(filterObject.activeFilters, 'languages').map(({ value }) => value);
  const toggle = (value: string) => {
    const isChosen = chosen.includes(value);
    Analytics.track('Local search', isChosen ? 'Filter language off' : 'Filter language', value);
    // A new language goes to the end. With A and B chosen, unticking A and ticking it again gives
    // B, A, so B now comes first.
    setPicked(isChosen ? chosen.filter((one) => one !== value) : [...chosen, value]);
  };
  const save = () => {
    // Turns the values back into options in the order of choosing; filtering the languages instead
    // would lose that order. A value that the group doesn't know becomes an empty array, which
    // flatMap drops.
    const options = chosen.flatMap((value) => languages.find((language) => language.value === value) ?? []);
    choose({ uid: 'languages', options });
  };
  return (
    <ChooserModal
      title={t('LocalSearch.LanguageFilterModal.title')}
      saveText={t('LocalSearch.LanguageFilterModal.button')}
      onSave={save}
      onClose={onClose}
    >
      <ul className={styles.List}>
        {listed.map(({ id, value, name }) => (
          <li key={id} className={styles.ListItem}>
            <Checkbox value={value} checked={chosen.includes(value)} onChange={() => toggle(value)}>
              {name}
            </Checkbox>
          </li>
        ))}
      </ul>
    </ChooserModal>
  );
}
