/*
 * Shows the group as text on a button that toggles the guest panel. The counts come from
 * FiltersStore, so the text follows each change while the panel is still open.
 */
import { lazy, Suspense, useState } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useTranslation } from 'core/i18n/use-translation';
import { useFluxStore } from 'core/store/bindings';
import { getPeopleText } from 'modules/search/people-text';
import { PanelButton } from './PanelButton';
import styles from './SearchBlock.module.css';

/**
 * Shared by lazy and the pointer handler, so hovering over the button already fetches the panel's
 * code.
 */
const loadPanel = () => importWithRetry(() => import('./PeoplePanel'));
const PeoplePanel = lazy(loadPanel);

/** With whom the guest comes. */
export function PeopleSelector() {
  useTranslation(); // the group is told in words
  // Besides the button, the panel itself can end this state through onClose; the panel is
  // unmounted while closed and reads the store afresh when opened.
  const [isOpen, setIsOpen] = useState(false);
  const adults = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getAdults());
  const children = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getChildren());
  return (
    <div className={styles.People}>
      <PanelButton
        aria-label="open groupsize selector"
        isOpen={isOpen}
        onPointerEnter={() => void loadPanel()}
        onClick={() => setIsOpen(!isOpen)}
      >
        {getPeopleText(adults, children)}
      </PanelButton>
      {isOpen && (
        <Suspense fallback={null}>
          <PeoplePanel onClose={() => setIsOpen(false)} />
        </Suspense>
      )}
    </div>
  );
}
