/*
 * Draws menu rows that hold a native select for the currency or the language. The shared select
 * turns a list of values and names into options, and the two rows around it supply the list, the
 * current value and what a change does. The value comes from the store and the hook, so the select
 * shows a new choice once that state has changed.
 */
import type { ComponentProps } from 'react';
import { hub } from 'core/hub';
import { CURRENCIES } from 'core/prices/currencies';
import { LanguagesProvider } from 'core/store/bindings';
import { useCurrency } from 'modules/currency/use-currency';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { CurrencyIcon } from 'modules/icons/components/CurrencyIcon';
import { GlobeIcon } from 'modules/icons/components/GlobeIcon';
import { MenuItem } from './MenuItem';
import styles from './NavbarListItemSelect.module.css';

/**
 * Takes whatever a select takes, except children, whose place the options fill. A className passed
 * in has no effect, because the fixed one is set after the spread.
 */
interface Props extends Omit<ComponentProps<'select'>, 'children'> {
  options: readonly { value: string; name: string }[];
}

/** A row of the menu that is a choice by itself. */
export const NavbarListItemSelect = ({ options, ...rest }: Props) => (
  <>
    <select {...rest} className={styles.NavbarListItemSelect}>
      {options.map(({ value, name }) => (
        <option key={value} value={value}>
          {name}
        </option>
      ))}
    </select>
    <ChevronIcon direction="bottom" className={styles.Chevron} width={12} height={7} />
  </>
);

/**
 * Lets a caller word the options differently without touching their values. The code comes first,
 * then the symbol or the name.
 */
interface ChoiceProps {
  /** How an option reads: "EUR - €", "EN - English" in the navbar's menu. */
  write?: (first: string, second: string) => string;
}

/**
 * The default for both rows, which is why they can be used without any props.
 */
const joined = (first: string, second: string) => `${first} - ${second}`;

/**
 * What is written and what is stored stay apart: the option may read "EUR - €", but its value, and
 * so what setCurrency gets, is the bare code EUR.
 */
export function NavbarCurrencySelect({ write = joined }: ChoiceProps) {
  const { state, actions } = useCurrency();
  return (
    <MenuItem icon={[CurrencyIcon, 29, 19]}>
      <NavbarListItemSelect
        aria-label="Currency"
        options={CURRENCIES.map(({ code, symbol_native }) => ({ value: code, name: write(code, symbol_native) }))}
        value={state.currency}
        onChange={({ target }) => actions.setCurrency(target.value)}
      />
    </MenuItem>
  );
}

/**
 * Capitals are for reading only: the code en is shown as "EN - English" but stays en as the value.
 * The current language is put in lower case to match such a value, and a choice is lowered again
 * before it is stored.
 */
export const NavbarLanguageSelect = ({ write = joined }: ChoiceProps) => (
  <MenuItem icon={[GlobeIcon, 24, 24]}>
    <LanguagesProvider>
      {({ languages, language }) => (
        <NavbarListItemSelect
          aria-label="Language"
          options={languages.map(({ code, name }) => ({ value: code, name: write(code.toUpperCase(), name) }))}
          value={language.toLowerCase()}
          onChange={({ target }) => void hub.flux.actions.translations.setLanguageCode(target.value.toLowerCase())}
        />
      )}
    </LanguagesProvider>
  </MenuItem>
);
