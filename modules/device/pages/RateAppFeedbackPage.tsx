/*
 * Shows a form with reasons to tick and a comment, and sends both as feedback. The values live in
 * useForm: the checkboxes change them through toggle, the text area through form.field. Once they
 * are sent a toast says thanks in the visitor's language, and leadOn names the home page as the
 * next place.
 */
import { sendFeedback } from 'core/api/feedback';
import { useTranslation } from 'core/i18n/use-translation';
import type { TextKey } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import { Page } from 'modules/page/components/Page';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { showNativeToast } from 'platform/native-toast';
import styles from './RateAppFeedbackPage.module.css';

/**
 * The values are what gets sent and stay the same in every language; the labels are only text
 * keys. As values are joined with commas, one that contains a comma couldn't be told from two.
 */
const REASONS: readonly { value: string; label: TextKey }[] = [
  { value: 'host', label: 'RateApp.FeedbackForm.hostIssue' },
  { value: 'app', label: 'RateApp.FeedbackForm.appIssue' },
  { value: 'payment', label: 'RateApp.FeedbackForm.paymentIssue' },
  { value: 'other', label: 'RateApp.FeedbackForm.otherIssue' },
];

/** Where somebody who doesn't like the app says why. */
export default function RateAppFeedbackPage() {
  const { t } = useTranslation();
  const form = useForm({
    start: { reasons: [] as readonly string[], comment: '' },
    send: async ({ reasons, comment }) => {
      // The reasons go out as one string in the order of ticking: the app first and then the host
      // gives "app, host".
      await sendFeedback({ reason: reasons.join(', '), comment });
      // Reached only after sendFeedback has resolved, so a failed attempt shows no toast.
      showNativeToast({ message: t('RateApp.StepThree.feedbackGiven') });
    },
    leadOn: () => browserHistory.push('/'),
  });
  // The submit button depends on both: it stays disabled until at least one reason is ticked and a
  // comment is entered.
  const { reasons, comment } = form.values;
  // Makes a new list, as the old one is readonly. From host and app, toggling host leaves app;
  // toggling it again puts host at the end.
  const toggle = (value: string) =>
    form.change({ reasons: reasons.includes(value) ? reasons.filter((one) => one !== value) : [...reasons, value] });
  // Marks both questions as required for the eye only; screen readers pass over it.
  const mark = <span aria-hidden>*</span>;
  return (
    <>
      <TopBar onBack={() => browserHistory.goBack()} />
      <Page column="narrow" title={t('RateApp.FeedbackForm.title')} heading={t('RateApp.FeedbackForm.title')}>
        <form {...form.props} className={styles.Form}>
          <p>{t('RateApp.FeedbackForm.header')}</p>
          <fieldset className={styles.Reasons}>
            <legend className={styles.Question}>
              {t('RateApp.FeedbackForm.issuesTitle')} {mark}
            </legend>
            {REASONS.map(({ value, label }) => (
              <Checkbox key={value} value={value} checked={reasons.includes(value)} onChange={() => toggle(value)}>
                {t(label)}
              </Checkbox>
            ))}
          </fieldset>
          <label>
            <span className={styles.Question}>
              {t('RateApp.FeedbackForm.commentsTitle')} {mark}
            </span>
            <AutoGrowTextArea {...form.field('comment')} required initialRows={5} />
          </label>
          <ValidationError error={form.error} />
          <SubmitButton
            text={t('RateApp.FeedbackForm.submitButton')}
            loading={form.isSending}
            disabled={reasons.length === 0 || comment === ''}
          />
        </form>
      </Page>
    </>
  );
}
