/*
 * Leads somebody through the missing parts of their profile, one form per step, and ends with a
 * closing message. The wizard fixes the list of steps when it mounts and holds the position in it.
 * Each step runs its own form: it checks the input, saves the fields that changed and then moves
 * the position on, as skipping does without saving.
 */
import { useEffect, useRef, useState, type ComponentType } from 'react';
import { peopleApi } from 'core/api/people';
import { smoothly } from 'core/browser/prefers-reduced-motion';
import { useTranslation } from 'core/i18n/use-translation';
import { openExternalPage, UrlHelper } from 'core/navigation/external-pages';
import type { Account } from 'core/records/account';
import { refreshAccount } from 'modules/auth/refresh-account';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { profileOf, toAccount } from 'modules/inbox/profile-form';
import {
  PROFILE_COMPLETION_STEPS,
  PROFILE_STEP_NAMES,
  stepsFor,
  validateStep,
  type ProfileStepName,
} from 'modules/inbox/profile-steps';
import { toCallable } from 'modules/places/with-calling-code';
import { Button } from 'modules/ui/components/buttons/Button';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { CountryAndLangForm } from './CountryAndLangForm';
import { PersonalInfoForm } from './PersonalInfoForm';
import { PhoneNumberForm } from './PhoneNumberForm';
import styles from './ProfileCompletionWizard.module.css';
import { ProfilePictureForm } from './ProfilePictureForm';
import type { ProfileStepProps } from './profile-step-props';
import { UserNameForm } from './UserNameForm';

/**
 * The Record type makes the compiler demand a form for each step name.
 */
const FORMS: Record<ProfileStepName, ComponentType<ProfileStepProps>> = {
  names: UserNameForm,
  phone: PhoneNumberForm,
  info: PersonalInfoForm,
  photo: ProfilePictureForm,
  details: CountryAndLangForm,
};

/** Stores a part of the profile, and lets the rest of the program know. */
async function save(account: Account, changes: Partial<Account>) {
  // A failed update throws here, so neither the refresh nor the move to the next step happens. The
  // refresh itself is not waited for.
  await peopleApi.updateProfile(account.id, changes);
  void refreshAccount();
}

/** Asks a guest for what the profile lacks, one thing at a time, so that hosts know whom they meet. */
export function ProfileCompletionWizard({ account }: { account: Account }) {
  const card = useRef<HTMLElement>(null);
  /** Later changes of the account change nothing: what was asked for stays until it is answered or skipped. */
  const [steps] = useState(() => stepsFor(account));
  // Grows by one with each step saved or skipped. With two steps it goes 0, 1, 2, and at 2 there
  // is no step left, which brings up the closing message. An empty list shows that message at
  // once.
  const [at, setAt] = useState(0);
  const step = steps[at];

  const isFirst = useRef(true);
  // The first run only clears the flag, so the page does not jump when the card appears. Later
  // steps can differ in height, and the card's end is brought into view again.
  useEffect(() => {
    if (!isFirst.current) card.current?.scrollIntoView({ behavior: smoothly(), block: 'end' });
    isFirst.current = false;
  }, [at]);

  return (
    <section ref={card} className={styles.Card} data-test-id="ProfileCompletion">
      {step ? <Step key={step} account={account} step={step} goOn={() => setAt(at + 1)} /> : <Completed />}
    </section>
  );
}

/**
 * Its key is the step's name, so each step mounts anew with fresh form state taken from the
 * account. Skipping is disabled during sending, since a save that finishes afterwards would call
 * goOn as well.
 */
function Step({ account, step, goOn }: { account: Account; step: ProfileStepName; goOn: () => void }) {
  const { t } = useTranslation();
  const { fields, description } = PROFILE_COMPLETION_STEPS[step];
  const Fields = FORMS[step];
  const form = useForm({
    start: profileOf(account),
    // Looks at this step alone; what other steps still lack must not block saving.
    check: (profile) => validateStep(step, profile),
    async send(profile, before) {
      // A field is sent if it differs from at least one of the earlier profiles: 'Emma' is sent
      // when these hold 'Emma' and 'Ema'. Lists are compared by identity, so a new array counts as
      // a change even with equal content.
      const changed = fields.filter((field) => before.some((known) => profile[field] !== known[field]));
      // Other steps pass the phone through as it is and need not wait for the conversion.
      const phone = step === 'phone' ? await toCallable(profile.phone) : profile.phone;
      await save(account, toAccount({ ...profile, phone }, changed));
      goOn();
    },
  });
  // Counts the place among all step names, not among those asked for, so the bar may start further
  // along. The third of five gives (2 + 1) / (5 + 1) = 0.5, and the last gives 5/6, which leaves
  // room for the closing message.
  const progress = (PROFILE_STEP_NAMES.indexOf(step) + 1) / (PROFILE_STEP_NAMES.length + 1);
  return (
    <form {...form.props}>
      <p className={styles.Call}>
        <span aria-hidden>👋</span> {t('UserEnvironment.Common.actionRequired')}
      </p>
      <h2 className={styles.Title}>{t('Inbox.Profile.title')}</h2>
      <div className={styles.Step}>
        <p className={styles.Text}>{t(description)}</p>
        <Fields state={form.values} errors={form.errors} onChange={form.change} />
      </div>
      <ValidationError error={form.error} />
      <SubmitButton text={t('Inbox.Profile.save')} loading={form.isSending} />
      <div className={styles.Skip}>
        <Button plain type="button" disabled={form.isSending} onClick={goOn}>
          {t('Inbox.Profile.skip')} <ChevronIcon width={6} height={10} />
        </Button>
      </div>
      <progress className={styles.Progress} aria-label={t('Inbox.Profile.title')} value={progress} />
    </form>
  );
}

/**
 * Also what somebody sees who skipped all steps, as the wizard does not tell skipped from saved.
 */
function Completed() {
  const { t } = useTranslation();
  return (
    <div className={styles.Completed}>
      <span className={styles.Check}>
        <CheckmarkIcon width={22} height={19} />
      </span>
      <h2 className={styles.Title}>{t('Inbox.Profile.done')}</h2>
      <p>{t('Inbox.Profile.otherChanges')}</p>
      <Button plain type="button" onClick={() => void openExternalPage(UrlHelper.url('/manage/profile/'))}>
        {t('Inbox.Profile.edit')}
      </Button>
    </div>
  );
}
