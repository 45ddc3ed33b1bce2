/*
 * Offers a button that opens a list of countries and reports the one picked. The choice itself
 * belongs to the parent and comes back as a prop; only whether the list is open is kept here. The
 * countries are the uids of the destination documents, so a country is listed by having a
 * document.
 */
import clsx from 'clsx';
import { useState, type MouseEvent } from 'react';
import { useTravelSafelyArticles } from 'core/content/use-travel-safely-articles';
import { useTranslation } from 'core/i18n/use-translation';
import { capitalized } from 'core/text/capitalized';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { SearchIcon } from 'modules/icons/components/SearchIcon';
import { Loaded } from 'modules/page/components/Loaded';
import { formatCountryName } from 'modules/places/display-names';
import { Popover } from 'modules/ui/components/layers/Popover';
import styles from './DestinationSelector.module.css';

/** For whoever goes where we write nothing about. */
export const OTHER_COUNTRIES = 'other countries';

interface Props {
  /**
   * The uid of a document or OTHER_COUNTRIES; undefined while nothing is picked.
   */
  destination?: string;
  setDestination: (destination: string) => void;
}

/** The countries to choose from. */
function DestinationList({ onClick }: { onClick: (event: MouseEvent<HTMLButtonElement>) => void }) {
  // Each button carries its raw value in data-destination, which lets one handler serve the whole
  // list. The label is formatted for reading and can't stand in for the value.
  const entry = (destination: string) => (
    <li key={destination}>
      <button type="button" data-destination={destination} className={styles.Entry} onClick={onClick}>
        {capitalized(formatCountryName(destination))}
      </button>
    </li>
  );
  // The entry for other countries stands outside Loaded, so it can be picked even while the
  // documents are still on their way.
  return (
    <>
      <Loaded from={useTravelSafelyArticles('destination')}>
        {(destinations) => <ul className={styles.Entries}>{destinations.map(({ uid }) => entry(uid))}</ul>}
      </Loaded>
      <ul className={styles.Entries}>{entry(OTHER_COUNTRIES)}</ul>
    </>
  );
}

export function DestinationSelector({ destination, setDestination }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // When this is empty, the toggle shows the prompt to select a destination and gets the class for
  // nothing chosen.
  const name = capitalized(formatCountryName(destination));
  return (
    <div className={styles.DestinationSelector}>
      <button
        type="button"
        aria-expanded={isOpen}
        className={clsx(styles.Toggle, isOpen && styles.Open)}
        onClick={() => setIsOpen(!isOpen)}
      >
        <SearchIcon width={18} height={18} className={styles.Icon} />
        <span className={clsx(styles.Chosen, !name && styles.Nothing)}>{name || t('TravelSafely.Home.selectDestination')}</span>
        <ChevronIcon direction="bottom" width={12} height={7} />
      </button>
      <Popover show={isOpen} noBackdrop name="destinations" className={styles.List} onClose={() => setIsOpen(false)}>
        <DestinationList
          onClick={({ currentTarget }) => {
            setIsOpen(false);
            // The currentTarget is the button with the handler, even if the click landed on
            // something inside it. Each entry sets the attribute, which is what the exclamation
            // mark relies on.
            setDestination(currentTarget.dataset.destination!);
          }}
        />
      </Popover>
    </div>
  );
}
