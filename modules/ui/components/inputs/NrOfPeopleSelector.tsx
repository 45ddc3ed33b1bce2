/*
 * Keeps the numbers of adults and children in its own state and shows each in a `CounterControl`.
 * All four plus and minus handlers go through `change`, which either refuses a step or stores both
 * numbers and reports them. The counters only draw their buttons as idle at the bounds, so the
 * limits hold because of `change` alone.
 */
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { Button } from '../buttons/Button';
import { CounterControl } from './CounterControl';
import styles from './NrOfPeopleSelector.module.css';

interface Props {
  /** Read once, as is the number of children. */
  nrOfAdultsInitialValue?: number;
  nrOfChildrenInitialValue?: number;
  /** The largest group. While it isn't known the group can only shrink. */
  maxPeople: number | undefined;
  onChange?: (nrOfAdults: number, nrOfChildren: number) => void;
  /** Adds a button that calls it. */
  onApply?: () => void;
  className?: string;
}

const DEFAULT_ADULTS = 4;

/** How many adults and children come along. */
export function NrOfPeopleSelector(props: Props) {
  const { nrOfAdultsInitialValue, nrOfChildrenInitialValue, maxPeople = 0, onChange, onApply, className } = props;
  const { t } = useTranslation();
  // With `||` a 0 also becomes 4, since a group needs at least one adult.
  const [nrOfAdults, setAdults] = useState(nrOfAdultsInitialValue || DEFAULT_ADULTS);
  const [nrOfChildren, setChildren] = useState(nrOfChildrenInitialValue ?? 0);

  const change = (adults: number, children: number) => {
    // The limit is checked for growth only, so a group of 7 + 2 with a limit of 5 can step down to
    // 6 + 2.
    const grows = adults > nrOfAdults || children > nrOfChildren;
    if (adults < 1 || children < 0 || (grows && adults + children > maxPeople)) return;
    setAdults(adults);
    setChildren(children);
    // Passes the new numbers themselves, because the state variables hold the old ones until the
    // next render.
    onChange?.(adults, children);
  };

  return (
    <div className={className}>
      <CounterControl
        value={nrOfAdults}
        minValue={1}
        maxValue={maxPeople - nrOfChildren}
        onIncrease={() => change(nrOfAdults + 1, nrOfChildren)}
        onDecrease={() => change(nrOfAdults - 1, nrOfChildren)}
      >
        {t('Common.SearchInput.nrOfAdults', { amount: '' })}
      </CounterControl>
      <CounterControl
        className={styles.childrenCounterControl}
        value={nrOfChildren}
        minValue={0}
        maxValue={maxPeople - nrOfAdults}
        onIncrease={() => change(nrOfAdults, nrOfChildren + 1)}
        onDecrease={() => change(nrOfAdults, nrOfChildren - 1)}
      >
        {t('Common.SearchInput.nrOfChildren', { amount: '' })}
      </CounterControl>
      <div className={styles['inputNrOfPeopleSelector-childrenTextWrapper']}>
        <span className={styles['inputNrOfPeopleSelector-childrenAge']}>
          {t('Common.SearchInput.childrenAge', { minAge: 0, maxAge: 10 })}
        </span>
      </div>
      {onApply && (
        <Button plain type="button" className={styles.ApplyButton} onClick={onApply}>
          {t('Common.Apply')}
        </Button>
      )}
    </div>
  );
}
