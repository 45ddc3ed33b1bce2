/*
 * Asks for a phone number as two inputs, a country's calling code and the rest, and reports them
 * joined as one text. The stored phone is split for display until somebody changes something; from
 * then on the typed parts are what is shown. An error of the phone goes to the input that lacks
 * something: to the code without a country, to the number without a digit.
 */
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { joinPhone, splitPhone, type PhoneParts } from 'modules/inbox/phone-number';
import { browserCountry } from 'modules/places/browser-country';
import { useCountries } from 'modules/places/use-countries';
import { useNamedCountries } from 'modules/places/use-named-countries';
import { loadPhoneRules } from 'modules/places/with-calling-code';
import { Input } from 'modules/ui/components/inputs/Input';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import styles from './Profile.module.css';
import type { ProfileStepProps } from './profile-step-props';

export function PhoneNumberForm({ state, errors, onChange }: ProfileStepProps) {
  const { t } = useTranslation();
  const countries = useNamedCountries(useCountries());
  // Undefined until the first change, so that a list of countries that arrives late can still
  // improve the split.
  const [typed, setTyped] = useState<PhoneParts>();
  const known = typed ?? splitPhone(state.phone, countries, state.country);
  // Where nothing is known, the code of where somebody lives or comes from is proposed.
  const home = countries.find(({ name, callingCode }) => callingCode && name === state.country) ?? browserCountry(countries);
  // Home is proposed only while there is no number. A number whose country is not recognised
  // leaves the code open, as a guess could turn it into somebody else's.
  const country = known.country ?? (known.number ? undefined : home);
  const { number } = known;
  // Compared as numbers, so 46 comes before 358; as texts it would be the other way round.
  const withCode = countries
    .filter(({ callingCode }) => callingCode)
    .toSorted((a, b) => Number(a.callingCode) - Number(b.callingCode));

  // Starts from the country on display, even if it was merely proposed, so that typing just the
  // number also stores the proposed code.
  function change(changes: Partial<PhoneParts>) {
    const parts = { country, number, ...changes };
    setTyped(parts);
    onChange({ phone: joinPhone(parts) });
  }
  return (
    <div className={styles.Phone}>
      <LabelledSelect
        name="phone"
        autoComplete="tel-country-code"
        labelName={t('Forms.Placeholders.countryCode')}
        placeholderOption={t('Inbox.Profile.code')}
        error={country ? undefined : errors.phone}
        value={country?.name ?? ''}
        onChange={({ target }) => change({ country: countries.find(({ name }) => name === target.value) })}
      >
        {withCode.map(({ name, label, callingCode }) => (
          <option key={name} value={name}>
            {name === country?.name ? `+ ${callingCode}` : `${label} (+${callingCode})`}
          </option>
        ))}
      </LabelledSelect>
      <Input
        alwaysShowLabel
        type="tel"
        autoComplete="tel-national"
        labelName={t('Inbox.Profile.phoneNumber')}
        placeholder={t('Inbox.Profile.number')}
        value={number}
        onFocus={() => void loadPhoneRules()}
        error={/\d/.test(number) ? undefined : errors.phone}
        onChange={({ target }) => change({ number: target.value })}
      />
    </div>
  );
}
