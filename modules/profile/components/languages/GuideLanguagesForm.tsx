/*
 * Lets a host tick the languages they guide in. The hook opens the portfolio's list as form
 * values, each tick replaces that list through toggle, and the save bar belongs to the same form.
 * The hook is called outside the component, which gets its result as a prop.
 */
import { Analytics } from 'core/analytics/analytics';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { LANGUAGES } from 'core/constants/spoken-languages';
import { useTranslation } from 'core/i18n/use-translation';
import type { HostLanguage } from 'core/records/portfolio';
import { logDispatch } from 'core/store/log-dispatch';
import { usePortfolioForm } from 'modules/profile/use-portfolio-form';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { ChoiceList, ChoiceRow } from '../choices/ChoiceList';
import { FormIntro } from '../frame/FormIntro';
import { SaveBar } from '../frame/SaveBar';
import styles from './GuideLanguagesForm.module.css';

const CATEGORY = 'Language form';

export const useGuideLanguagesForm = () =>
  usePortfolioForm('languages', {
    category: CATEGORY,
    action: 'SET_LANGUAGES',
    // The form works on an object of values, so the bare list is wrapped here and unwrapped again
    // in pack.
    open: (languages) => ({ languages }),
    pack: ({ languages }) => languages,
    // Entries are told apart by their code, not by their place in the list.
    keyOf: ({ language_code }) => language_code,
  });

/** Adds a language at the end of the list, or takes it off. What else the backend knows of the others stays with them. */
function toggle(languages: HostLanguage[], code: string) {
  // Makes a new list and leaves the given one, which is the form's current value, untouched.
  const others = languages.filter(({ language_code }) => language_code !== code);
  // If nothing was filtered out, the code wasn't there yet. With de and en, toggling fr leaves 2
  // of 2, so it is added; toggling en leaves 1 of 2, so it is removed.
  const isAdded = others.length === languages.length;
  Analytics.track(CATEGORY, isAdded ? 'Add option' : 'Remove option', code);
  logDispatch('SET_LANGUAGE');
  // A language that is taken off and ticked again comes back with its code alone, at the end.
  return isAdded ? [...languages, { language_code: code }] : others;
}

function SelectedLanguagesSummary({ languages }: { languages: readonly HostLanguage[] }) {
  const { t } = useTranslation();
  // In the order of the list, so a new language stands last. An empty list gives an empty string,
  // for which the text for "none" steps in.
  const codes = languages.map(({ language_code }) => language_code).join(', ');
  return (
    <p className={styles.Summary}>
      {t('HostProfile.Languages.selected')} <strong>{codes || t('HostProfile.Languages.none')}</strong>
    </p>
  );
}

export function GuideLanguagesForm({ form }: { form: ReturnType<typeof useGuideLanguagesForm> }) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const { languages } = form.values;
  const title = t('HostProfile.Languages.question');
  // Placed once: above the choices on wide screens, inside the save bar on mobile.
  const summary = <SelectedLanguagesSummary languages={languages} />;
  return (
    <form {...form.props}>
      <FormIntro title={title}>
        <Paragraph>{t('HostProfile.Languages.hint')}</Paragraph>
      </FormIntro>
      {!isMobile && summary}
      <ChoiceList label={title}>
        {LANGUAGES.map(({ name, short }) => (
          <ChoiceRow
            key={short}
            value={short}
            checked={languages.some(({ language_code }) => language_code === short)}
            onChange={() => form.change({ languages: toggle(languages, short) })}
          >
            {name} ({short})
          </ChoiceRow>
        ))}
      </ChoiceList>
      <SaveBar form={form} text={t('HostProfile.Frame.saveSelection')} canExit>
        {isMobile && summary}
      </SaveBar>
    </form>
  );
}
