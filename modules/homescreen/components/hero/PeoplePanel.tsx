/*
 * Lets the guest set the numbers of adults and children in a popover. The store supplies the
 * starting values, and each change goes straight to chooseGuests, so closing has nothing left to
 * save.
 */
import clsx from 'clsx';
import { useEffect, useRef } from 'react';
import { smoothly } from 'core/browser/prefers-reduced-motion';
import { hub } from 'core/hub';
import { chooseGuests } from 'modules/search/choose-guests';
import { NrOfPeopleSelector } from 'modules/ui/components/inputs/NrOfPeopleSelector';
import { Popover } from 'modules/ui/components/layers/Popover';
import styles from './SearchBlock.module.css';

/**
 * Passed to the selector as the limit for people.
 */
const MOST = 50;

/** Every change counts at once. */
export default function PeoplePanel({ onClose }: { onClose: () => void }) {
  // Read directly, without a subscription: the values are handed over as initial ones, and the
  // selector reports changes from there.
  const store = hub.flux.store('FiltersStore');
  const box = useRef<HTMLDivElement>(null);
  // On a phone the panel may reach below the window.
  useEffect(() => void box.current!.scrollIntoView({ block: 'nearest', behavior: smoothly() }), []);
  return (
    <Popover show noBackdrop name="peoplePopover" className={clsx(styles.Popover, styles.Panel)} onClose={onClose}>
      <div ref={box} className={styles.Counters}>
        <NrOfPeopleSelector
          nrOfAdultsInitialValue={store.getAdults()}
          nrOfChildrenInitialValue={store.getChildren()}
          maxPeople={MOST}
          onChange={(nrOfAdults, nrOfChildren) => chooseGuests({ nrOfAdults, nrOfChildren })}
          onApply={onClose}
        />
      </div>
    </Popover>
  );
}
