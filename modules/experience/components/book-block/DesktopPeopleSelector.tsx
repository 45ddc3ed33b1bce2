import { useState, type ReactNode } from 'react';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { getPeopleText } from 'modules/search/people-text';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { NrOfPeopleSelector } from 'modules/ui/components/inputs/NrOfPeopleSelector';
import { Popover } from 'modules/ui/components/layers/Popover';
import styles from './DesktopPeopleSelector.module.css';
import { ExperiencePrice } from './ExperiencePrice';
import { reportCounters, reportPeople, reportPeopleToggle } from './selector-events';
import { SelectorDropdownButton } from './SelectorDropdownButton';
import selector from './Selector.module.css';

interface Props {
  experience: Experience;
  nrOfAdults: number;
  nrOfChildren: number;
  /** Keeps the group; without it, it is that of the page. */
  onChange?: (nrOfAdults: number, nrOfChildren: number) => void;
  /** Stands below the counters. */
  children?: ReactNode;
  isOpen: boolean;
  toggle: (isOpen: boolean) => void;
}

const keepOnPage = (nrOfAdults: number, nrOfChildren: number) =>
  hub.flux.actions.experiencefilter.setGuests({ nrOfAdults, nrOfChildren });

export function DesktopPeopleSelector(props: Props) {
  const { experience, nrOfAdults, nrOfChildren, onChange = keepOnPage, isOpen, toggle } = props;
  const { t } = useTranslation();
  const [isPristine, setIsPristine] = useState(true);

  const setOpen = (isNowOpen: boolean) => {
    reportPeopleToggle(isNowOpen);
    toggle(isNowOpen);
    setIsPristine(true);
  };
  const apply = () => {
    if (!isPristine) reportPeople(nrOfAdults, nrOfChildren);
    setOpen(false);
  };
  const change = (adults: number, children: number) => {
    reportCounters({ adults: nrOfAdults, children: nrOfChildren }, { adults, children });
    setIsPristine(false);
    onChange(adults, children);
  };
  return (
    <div className={selector.Selector}>
      <SelectorDropdownButton
        error={nrOfAdults + nrOfChildren > experience.maxPeople}
        isOpen={isOpen}
        onClick={() => setOpen(!isOpen)}
      >
        <ProfileIcon width={16} height={16} />
        {getPeopleText(nrOfAdults, nrOfChildren)}
      </SelectorDropdownButton>
      <Popover noBackdrop name="peoplePopover" show={isOpen} className={styles.Popover} onClose={apply}>
        <NrOfPeopleSelector
          nrOfAdultsInitialValue={nrOfAdults}
          nrOfChildrenInitialValue={nrOfChildren}
          maxPeople={experience.maxPeople}
          onChange={change}
        />
        {props.children}
        <div className={styles.Footer}>
          <ExperiencePrice experience={experience} nrOfAdults={nrOfAdults} nrOfChildren={nrOfChildren} />
          <button type="button" className={styles.Apply} onClick={apply}>
            {t('Common.Apply')}
          </button>
        </div>
      </Popover>
    </div>
  );
}
