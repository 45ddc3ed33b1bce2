/*
 * Shows the size of the group on a button and, in a popover, the counters that change it together
 * with the price that follows. Counts come in as props and go out through onChange, so the caller
 * owns them. It also tells the guest the largest group when a larger one was asked for. Opening
 * and closing are the caller's as well.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { getPeopleText } from 'modules/search/people-text';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { NrOfPeopleSelector } from 'modules/ui/components/inputs/NrOfPeopleSelector';
import { Popover } from 'modules/ui/components/layers/Popover';
import styles from './DesktopPeopleSelector.module.css';
import { ExperiencePrice } from './ExperiencePrice';
import { SelectorDropdownButton } from './SelectorDropdownButton';
import selector from './Selector.module.css';
import type { ChoiceDoor } from './use-open-choice';

interface Props extends ChoiceDoor {
  experience: Experience;
  nrOfAdults: number;
  nrOfChildren: number;
  /**
   * Gets both totals, not the difference. It is called from the counters, so Apply has nothing
   * left to hand over and only closes the popover.
   */
  onChange: (nrOfAdults: number, nrOfChildren: number) => void;
  /** More people were chosen than may come along: says how many may. */
  isTooLarge: boolean;
  /** Stands below the counters. */
  children?: ReactNode;
}

export function DesktopPeopleSelector(props: Props) {
  const { experience, nrOfAdults, nrOfChildren, onChange, isTooLarge, isOpen, onTurn, onLeave } = props;
  const { t } = useTranslation();
  // The button's error and the limit's text have separate sources: the sum of the counts shown,
  // and isTooLarge. completeChoice turns nine adults into four where eight may come and sets
  // isTooLarge, so the text appears while the sum of 4 raises no error. Outside the popover, the
  // text stays visible when that is closed.
  return (
    <div className={selector.Selector} data-test-id="PeopleSelector">
      <SelectorDropdownButton error={nrOfAdults + nrOfChildren > experience.maxPeople} isOpen={isOpen} onClick={onTurn}>
        <ProfileIcon width={16} height={16} />
        {getPeopleText(nrOfAdults, nrOfChildren)}
      </SelectorDropdownButton>
      {isTooLarge && (
        <p role="status" className={styles.Limit}>
          {t('ExperiencePage.BookBlock.maxGroupSize', { maxPeople: experience.maxPeople })}
        </p>
      )}
      <Popover noBackdrop name="peoplePopover" show={isOpen} className={styles.Popover} onClose={onLeave}>
        <NrOfPeopleSelector
          nrOfAdultsInitialValue={nrOfAdults}
          nrOfChildrenInitialValue={nrOfChildren}
          maxPeople={experience.maxPeople}
          onChange={onChange}
        />
        {props.children}
        <div className={styles.Footer}>
          <ExperiencePrice experience={experience} nrOfAdults={nrOfAdults} nrOfChildren={nrOfChildren} />
          <button type="button" className={styles.Apply} onClick={onLeave}>
            {t('Common.Apply')}
          </button>
        </div>
      </Popover>
    </div>
  );
}
