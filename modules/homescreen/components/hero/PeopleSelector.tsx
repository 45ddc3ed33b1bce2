import clsx from 'clsx';
import { lazy, Suspense, useId, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useFluxStore } from 'core/store/bindings';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { getPeopleText } from 'modules/search/people-text';
import styles from './SearchBlock.module.css';

const loadPanel = () => import('./PeoplePanel');
const PeoplePanel = lazy(loadPanel);

/** With whom the guest comes. */
export function PeopleSelector() {
  useTranslation(); // the group is told in words
  const textId = useId();
  const [isOpen, setIsOpen] = useState(false);
  const adults = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getAdults());
  const children = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getChildren());
  return (
    <div className={styles.People}>
      <button
        type="button"
        aria-label="open groupsize selector"
        aria-describedby={textId}
        aria-expanded={isOpen}
        className={clsx(styles.Field, isOpen && styles.ButtonActive)}
        onPointerEnter={() => void loadPanel()}
        onClick={() => setIsOpen(!isOpen)}
      >
        <span id={textId} className={styles.Text}>
          {getPeopleText(adults, children)}
        </span>
        <ChevronIcon
          direction="down"
          width={11}
          height={7}
          className={clsx(styles.Chevron, isOpen && styles.ChevronIconRotated)}
        />
      </button>
      {isOpen && (
        <Suspense fallback={null}>
          <PeoplePanel onClose={() => setIsOpen(false)} />
        </Suspense>
      )}
    </div>
  );
}
