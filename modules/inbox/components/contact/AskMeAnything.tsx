/*
 * Draws the single field of a free question, bound to `question` in a form state that the caller
 * owns, so nothing typed is held here.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { LabelledTextArea } from './LabelledTextArea';
import type { ContactFormState } from './OfferRequestFields';

export function AskMeAnything({ form }: { form: ContactFormState }) {
  const { t } = useTranslation();
  return (
    <LabelledTextArea
      {...form.field('question')}
      labelName={t('Common.ContactHostModal.askMeAnything')}
      placeholder={t('Common.ContactHostModal.typeYourMessagePlaceholder')}
      initialRows={6}
    />
  );
}
