import clsx from 'clsx';
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useFluxStore } from 'core/store/bindings';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { chooseGuests } from 'modules/search/choose-guests';
import { getPeopleText } from 'modules/search/people-text';
import { NrOfPeopleSelector } from 'modules/ui/components/inputs/NrOfPeopleSelector';
import { Popover } from 'modules/ui/components/layers/Popover';
import styles from './SearchBlock.module.css';

const MOST = 50;

/** With whom the guest comes. Every change counts at once. */
export function PeopleSelector() {
  useTranslation(); // the group is told in words
  const [isOpen, setIsOpen] = useState(false);
  const adults = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getAdults());
  const children = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getChildren());
  const close = () => setIsOpen(false);
  return (
    <div className={styles.People}>
      <button
        type="button"
        aria-label={`open groupsize selector, ${getPeopleText(adults, children)}`}
        aria-expanded={isOpen}
        className={clsx(styles.Field, isOpen && styles.ButtonActive)}
        onClick={() => setIsOpen(!isOpen)}
      >
        <span className={styles.Text}>{getPeopleText(adults, children)}</span>
        <ChevronIcon
          direction="down"
          width={11}
          height={7}
          className={clsx(styles.Chevron, isOpen && styles.ChevronIconRotated)}
        />
      </button>
      <Popover show={isOpen} noBackdrop name="peoplePopover" className={clsx(styles.Popover, styles.Panel)} onClose={close}>
        <NrOfPeopleSelector
          nrOfAdultsInitialValue={adults}
          nrOfChildrenInitialValue={children}
          maxPeople={MOST}
          onChange={(nrOfAdults, nrOfChildren) => chooseGuests({ nrOfAdults, nrOfChildren })}
          onApply={close}
        />
      </Popover>
    </div>
  );
}
