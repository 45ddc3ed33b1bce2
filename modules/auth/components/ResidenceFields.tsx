/*
 * Renders a select for the country and a row with calling code and phone number, each only if
 * asked for. The form around them owns the values; the fields keep no state and report partial
 * changes. Picking a country brings its calling code along until somebody picks a code by hand.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Country } from 'core/records/country';
import { CountriesProvider } from 'modules/places/components/CountriesProvider';
import { useNamedCountries } from 'modules/places/use-named-countries';
import { loadPhoneRules } from 'modules/places/with-calling-code';
import { Input } from 'modules/ui/components/inputs/Input';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { callingCodeOf, callingCodes } from '../calling-codes';
import styles from './ResidenceFields.module.css';

export interface Residence {
  /** The name of a country. */
  country: string;
  /** A calling code, and the country that it was chosen with. */
  callingCode: string;
  /** Chosen by hand: no other country changes it. */
  isCodeChosen: boolean;
  /**
   * As it was typed, without the calling code; the forms join the two with phoneOf when they send.
   */
  phoneNumber: string;
}

/**
 * Spread into the start values of a form. With isCodeChosen false, the first country picked may
 * still set the code.
 */
export const NO_RESIDENCE: Residence = { country: '', callingCode: '', isCodeChosen: false, phoneNumber: '' };

interface Props {
  values: Residence;
  /**
   * Gets only what has changed, so the owner must merge it into its values and not replace them.
   */
  change: (changes: Partial<Residence>) => void;
  hasCountry?: boolean;
  countryError?: string | null;
  hasPhone?: boolean;
  /** The calling code before all others. */
  firstCode?: string;
}

/** Where somebody lives, and the phone that goes with it. */
export const ResidenceFields = (props: Props) => (
  <CountriesProvider>{({ countries }) => <Fields {...props} countries={countries} />}</CountriesProvider>
);

function Fields({
  values,
  change,
  hasCountry,
  countryError,
  hasPhone,
  firstCode,
  countries: known,
}: Props & { countries: readonly Country[] }) {
  const { t } = useTranslation();
  // The options and the search for a code use this same list, so a picked name is looked up where
  // it came from.
  const countries = useNamedCountries(known);
  const { country, callingCode, isCodeChosen, phoneNumber } = values;
  // Picking a country sends its name and its code together. If a code was chosen by hand, or none
  // is found, the callingCode key is left out entirely, so that merging the change keeps the
  // former code; a key with undefined would wipe it.
  const chooseCountry = (name: string) => {
    const code = isCodeChosen ? undefined : callingCodeOf(countries, name);
    change({ country: name, ...(code && { callingCode: code }) });
  };
  // The value of a code option is its choice and not the bare code, since countries can share one,
  // as with +1. If firstCode is given, the selected option drops its label and shows just the plus
  // and the code; without firstCode every option keeps its label.
  return (
    <>
      {hasCountry && (
        <LabelledSelect
          name="country"
          required
          autoComplete="country-name"
          labelName={t('Forms.Labels.country')}
          placeholderOption={t('Forms.Placeholders.selectCountry')}
          value={country}
          error={countryError}
          onChange={(event) => chooseCountry(event.currentTarget.value)}
        >
          {countries.map(({ name, label }) => (
            <option key={name} value={name}>
              {label}
            </option>
          ))}
        </LabelledSelect>
      )}
      {hasPhone && (
        <div className={styles.Phone}>
          <LabelledSelect
            name="phoneCountryCode"
            required
            autoComplete="tel-country-code"
            labelName={t('Forms.Labels.phone')}
            placeholderOption={t('Forms.Placeholders.selectCountryCode')}
            value={callingCode}
            onChange={(event) => change({ callingCode: event.currentTarget.value, isCodeChosen: true })}
          >
            {callingCodes(countries, firstCode).map(({ choice, label, callingCode: code }) => (
              <option key={choice} value={choice}>
                {firstCode && choice === callingCode ? '' : label} +{code}
              </option>
            ))}
          </LabelledSelect>
          <Input
            name="phoneNumber"
            type="tel"
            autoComplete="tel-national"
            labelName={t('Forms.Labels.mobileNumber')}
            placeholder={t('Forms.Labels.phone')}
            value={phoneNumber}
            onFocus={() => void loadPhoneRules()}
            onChange={(event) => change({ phoneNumber: event.currentTarget.value })}
          />
        </div>
      )}
    </>
  );
}
