/*
 * Lists the languages and currencies as checkboxes that act like a single choice: the one in use
 * is checked, and a click on another replaces it. Languages come from the store and are changed
 * through its actions, while the currency has its own hook. Both ways call onClose first, so the
 * list is told to close before the change is under way.
 */
import { hub } from 'core/hub';
import { CURRENCIES } from 'core/prices/currencies';
import { LanguagesProvider } from 'core/store/bindings';
import { useCurrency } from 'modules/currency/use-currency';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import styles from './LanguageCurrencyChoice.module.css';

/** All languages and currencies; choosing one closes the list. */
export default function LanguageCurrencyChoice({ onClose }: { onClose: () => void }) {
  const { state, actions } = useCurrency();
  const setLanguage = (code: string) => {
    // Closing doesn't wait for the language: the promise is dropped on purpose with void, and its
    // outcome isn't handled here.
    onClose();
    void hub.flux.actions.translations.setLanguageCode(code);
  };
  // The checkbox's own new value is ignored. Clicking the currency already in use sets it again
  // and closes the list, so nothing can be left unchecked.
  const setCurrency = (code: string) => {
    onClose();
    actions.setCurrency(code);
  };
  return (
    <div className={styles.Choice}>
      <section>
        <h3 className={styles.Title}>Languages</h3>
        <LanguagesProvider>
          {({ languages, language }) =>
            languages.map(({ code, name }) => (
              <Checkbox key={code} value={code} checked={code === language.toLowerCase()} onChange={() => setLanguage(code)}>
                {name}
              </Checkbox>
            ))
          }
        </LanguagesProvider>
      </section>
      <section className={styles.Currencies}>
        <h3 className={styles.Title}>Currency</h3>
        <div className={styles.Columns}>
          {CURRENCIES.map(({ code, symbol_native }) => (
            <Checkbox key={code} value={code} checked={code === state.currency} onChange={() => setCurrency(code)}>
              <span className={styles.Symbol}>{symbol_native}</span> {code}
            </Checkbox>
          ))}
        </div>
      </section>
    </div>
  );
}
