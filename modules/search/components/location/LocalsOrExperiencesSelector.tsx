/*
 * Draws one toggle button for each mode in MODES, and below them a plain link to the online
 * experiences. The pressed button follows local state that starts at the given mode; a click moves
 * that state and then tells the parent.
 */
import clsx from 'clsx';
import { useId, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { SearchMode } from 'modules/search/search-filters';
import styles from './LocalsOrExperiencesSelector.module.css';

/**
 * The order here is the order of the buttons. Each value also ends a translation key, so a mode
 * added here needs a text under UserEnvironment.LocationFilter. SearchMode.LANDING_PAGE has no
 * button, so with that mode none is pressed.
 */
const MODES = [SearchMode.ALL, SearchMode.LOCALS, SearchMode.EXPERIENCES] as const;

/** What to look for at a place: its hosts, what they offer, or both. */
export function LocalsOrExperiencesSelector({ mode, onChange }: { mode: SearchMode; onChange: (mode: SearchMode) => void }) {
  const { t } = useTranslation();
  const headingId = useId();
  // The prop counts at mounting; from then on clicks decide which button is pressed.
  const [chosen, setChosen] = useState(mode);
  return (
    <div role="group" aria-labelledby={headingId} className={styles.Modes}>
      <h2 id={headingId} className={styles.Heading}>
        {t('UserEnvironment.LocationFilter.exploreTavendi')}
      </h2>
      {MODES.map((one) => (
        <button
          key={one}
          type="button"
          aria-pressed={one === chosen}
          className={clsx(styles.Mode, one === chosen && styles.Toggled)}
          onClick={() => {
            setChosen(one);
            onChange(one);
          }}
        >
          {t(`UserEnvironment.LocationFilter.${one}`)}
        </button>
      ))}
      <a className={styles.Online} href={withCurrentLanguagePrefix('/online/')}>
        Online experiences <span className={styles.New}>new</span>
      </a>
    </div>
  );
}
