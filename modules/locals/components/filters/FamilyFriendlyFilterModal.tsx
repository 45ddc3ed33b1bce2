/*
 * Offers a single checkbox in a modal and writes the answer into the search filters on saving.
 * Until the first press the box follows the address; from then on it follows the local choice.
 * Closing without saving drops that choice.
 */
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { FAMILY_FRIENDLY, LOCALS_FILTER_GROUPS, isLocalsOptionSelected } from 'modules/search/locals/locals-filters';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { ChooserModal } from 'modules/ui/components/layers/ChooserModal';
import type { LocalSearchModalProps } from './LocalSearchModals';
import { useFilterChoice } from './use-filter-choice';

/**
 * Looked up once, when the module loads. The group "other" has to exist, or the import itself
 * fails.
 */
const { options } = LOCALS_FILTER_GROUPS.find(({ uid }) => uid === 'other')!;

/** Whether the host should like children, on a phone. */
export default function FamilyFriendlyFilterModal({ onClose }: LocalSearchModalProps) {
  const { t } = useTranslation();
  const { filterObject, choose } = useFilterChoice();
  /** Nothing until somebody presses: the address may still be read. */
  const [chosen, setChosen] = useState<boolean>();
  // The ?? matters because false is a choice too. With the filter in the address, a first press
  // sets false; || would fall back to the address and tick the box again.
  const isChosen = chosen ?? isLocalsOptionSelected(filterObject.activeFilters, 'other', { value: FAMILY_FRIENDLY });
  const toggle = () => {
    // Tracks the state after the press: an unticked box sends "true".
    Analytics.track('Local search', 'Filter family friendly', String(!isChosen));
    setChosen(!isChosen);
  };
  return (
    <ChooserModal
      title={t('LocalSearch.FamilyFriendlyModal.title')}
      saveText={t('LocalSearch.FamilyFriendlyModal.button')}
      onSave={() => choose({ uid: 'other', options: isChosen ? options : [] })}
      onClose={onClose}
    >
      <Checkbox value={FAMILY_FRIENDLY} checked={isChosen} onChange={toggle}>
        {t('LocalSearch.Filter.familyFriendly')}
      </Checkbox>
    </ChooserModal>
  );
}
