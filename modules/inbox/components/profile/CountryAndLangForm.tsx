/*
 * Asks for a country and the languages somebody speaks. The values live with the parent: each
 * select reads them from state and reports only its own field through onChange. Both selects deal
 * in lists of plain values, so the single country is wrapped in a list and unwrapped again.
 */
import { LANGUAGES } from 'core/constants/spoken-languages';
import { useTranslation } from 'core/i18n/use-translation';
import { useCountries } from 'modules/places/use-countries';
import { useNamedCountries } from 'modules/places/use-named-countries';
import { SearchableSelect } from 'modules/ui/components/inputs/SearchableSelect';
import type { ProfileStepProps } from './profile-step-props';

/** How well somebody speaks a language isn't asked here. */
const LEVEL = 3;
/**
 * Built once, when the module loads, as these names don't go through the translations.
 */
const languages = LANGUAGES.map(({ name, short }) => ({ label: name, value: short }));

/**
 * Choosing 'en' and 'nl' reports both codes with level 3. The whole list is rebuilt on each
 * change, so a different level held before is replaced.
 */
export function CountryAndLangForm({ state, errors, onChange }: ProfileStepProps) {
  const { t } = useTranslation();
  const countries = useNamedCountries(useCountries());
  return (
    <>
      <SearchableSelect
        name="country"
        labelName={t('Inbox.Profile.whichCountry')}
        placeholder={t('Forms.Placeholders.selectCountry')}
        options={countries.map(({ name, label }) => ({ label, value: name }))}
        chosen={state.country ? [state.country] : []}
        error={errors.country}
        onChange={([country = '']) => onChange({ country })}
      />
      <SearchableSelect
        isMulti
        name="languages"
        labelName={t('Inbox.Profile.whichLanguages')}
        placeholder={t('Inbox.Profile.selectLanguages')}
        options={languages}
        chosen={state.languages.map(({ language_code }) => language_code)}
        error={errors.languages}
        onChange={(chosen) => onChange({ languages: chosen.map((code) => ({ language_code: code, level: LEVEL })) })}
      />
    </>
  );
}
