/*
 * Shows the current language and currency on a button and opens the list to change them. The list
 * is a separate chunk, fetched when the pointer reaches the button, so that it is often there by
 * the time of the click. One piece of state drives the popover, the turned chevron and
 * aria-expanded together.
 */
import clsx from 'clsx';
import { Suspense, lazy, useState } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { LanguagesProvider } from 'core/store/bindings';
import { useCurrency } from 'modules/currency/use-currency';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Popover } from 'modules/ui/components/layers/Popover';
import styles from './LanguageCurrencyPopover.module.css';
import item from './NavbarMenuListItem.module.css';

/**
 * Shared by the early fetch and by lazy. The browser loads a module once, so after a hover the
 * first drawing finds it on its way or ready. Without a hover, as with a keyboard, lazy fetches it
 * on opening.
 */
const loadChoice = () => importWithRetry(() => import('./LanguageCurrencyChoice'));
const LanguageCurrencyChoice = lazy(loadChoice);

/** Says in which language and currency a visitor reads, and changes them. */
export function LanguageCurrencyPopover() {
  const { currency } = useCurrency().state;
  const [isOpen, setIsOpen] = useState(false);
  // Goes both to the popover and to the list inside it, so a choice made closes it the same way as
  // the popover itself does.
  const close = () => setIsOpen(false);
  return (
    <div className={styles.LanguageCurrency}>
      <button
        type="button"
        className={item.Item}
        aria-expanded={isOpen}
        onPointerEnter={() => void loadChoice()}
        onClick={() => setIsOpen(!isOpen)}
      >
        <LanguagesProvider>
          {({ languages, language }) => `${languages.find(({ code }) => code === language.toLowerCase())?.name} / ${currency}`}
        </LanguagesProvider>
        <ChevronIcon direction="bottom" width={9} height={5} className={clsx(styles.Chevron, isOpen && styles.Turned)} />
      </button>
      <Popover show={isOpen} name="languageCurrencyPopover" underNavbar className={styles.Choice} onClose={close}>
        <Suspense fallback={null}>
          <LanguageCurrencyChoice onClose={close} />
        </Suspense>
      </Popover>
    </div>
  );
}
