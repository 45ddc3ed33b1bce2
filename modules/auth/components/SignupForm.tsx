/*
 * Renders the whole sign-up view: an e-mail form and the buttons of the social services, which
 * swap places between phone and desktop. On a phone the form starts folded, and one flag decides
 * both which fields are shown and which are checked. Sending makes one phone of code and number,
 * calls signup, waits until somebody is logged in and then waits for untilReplaced, which the
 * social buttons wait for as well.
 */
import { useState, type ChangeEvent } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Input } from 'modules/ui/components/inputs/Input';
import { PasswordInput } from 'modules/ui/components/inputs/PasswordInput';
import { phoneOf } from '../calling-codes';
import { validateEmail, validateFirstName, validateGender, validateLastName, validatePassword } from '../signup-validation';
import { untilReplaced, untilSignedUp } from '../until-logged-in';
import { AuthFormContainer } from './AuthFormContainer';
import { AuthHeader } from './AuthHeader';
import { AuthToggleLink } from './AuthToggleLink';
import { GenderChoice } from './GenderChoice';
import { NO_RESIDENCE, ResidenceFields } from './ResidenceFields';
import { Separator } from './Separator';
import styles from './SignupForm.module.css';
import { SocialLoginButtons } from './SocialLoginButtons';
import { TermsAndPolicy } from './TermsAndPolicy';

interface Props {
  title?: string;
  /** Leads on once somebody is logged in. */
  afterLogin?: () => unknown;
  /** Asks for gender, country and phone, too. */
  fullProfile?: boolean;
}

/** Opens an account by e-mail and password, or with an account of somebody else. */
export function SignupForm({ title, afterLogin, fullProfile }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // An e-mail that comes along in the location state also opens the form on a phone at once,
  // because hasBegun then starts as true.
  const typedEmail = useLocation().state?.email ?? '';
  /** On a phone the form starts with the e-mail alone, and opens with the first letter. */
  const [hasBegun, setHasBegun] = useState(!!typedEmail);
  // Off the phone this is false whatever hasBegun says. Nothing sets hasBegun back, so emptying
  // the e-mail doesn't fold the form up again.
  const isCollapsed = isMobile && !hasBegun;

  const form = useForm({
    start: { firstName: '', lastName: '', email: typedEmail, password: '', gender: '', ...NO_RESIDENCE },
    check({ firstName, lastName, email, password, gender }) {
      // A folded form answers for the e-mail alone: errors for names and password would concern
      // fields that nobody can see yet.
      if (isCollapsed) return { email: validateEmail(email) };
      // Null stands for no error, so a gender that isn't asked for doesn't count as missing.
      // Country and phone have no rule here, even with the full profile.
      return {
        firstName: validateFirstName(firstName),
        lastName: validateLastName(lastName),
        email: validateEmail(email),
        password: validatePassword(password),
        gender: fullProfile ? validateGender(gender) : null,
      };
    },
    async send({ firstName, lastName, email, password, gender, country, callingCode, phoneNumber }) {
      // Without the full profile, code and number are still the empty strings of NO_RESIDENCE, and
      // phoneOf is called with those.
      const phone = await phoneOf(callingCode, phoneNumber);
      const { signup } = hub.authService.actions;
      // If the sign-up is refused, this throws and untilReplaced is not reached. An empty gender
      // goes out as null.
      await untilSignedUp(signup(firstName, lastName, email, password, gender || null, phone, country), email, password);
      await untilReplaced();
    },
  });

  // Kept in a variable because the onChange below replaces the one that the spread brings, and has
  // to call it itself.
  const emailField = form.field('email');
  const email = (
    <Input
      {...emailField}
      onChange={(event: ChangeEvent<HTMLInputElement>) => {
        setHasBegun(true);
        // Without this call the form would open, but the typed letter would never reach its
        // values.
        emailField.onChange(event);
      }}
      type="email"
      autoComplete="email"
      labelName={t('Forms.Labels.email')}
      placeholder={t(isMobile ? 'Forms.Placeholders.typeEmail' : 'Forms.Labels.email')}
      data-test-id="SignupEmail"
    />
  );
  // Off the phone the first name takes the focus. On a phone these fields appear while somebody
  // types the e-mail, and taking the focus then would break off their typing.
  const names = (
    <div className={styles.Names}>
      <Input
        {...form.field('firstName')}
        autoComplete="given-name"
        ref={isMobile ? undefined : takeFocus}
        labelName={t('Forms.Labels.firstName')}
        placeholder={t('Forms.Labels.firstName')}
        data-test-id="SignupFirstname"
      />
      <Input
        {...form.field('lastName')}
        autoComplete="family-name"
        labelName={t('Forms.Labels.lastName')}
        placeholder={t('Forms.Labels.lastName')}
        data-test-id="SignupLastname"
      />
    </div>
  );
  // The e-mail has two fixed places, before the names on a phone and after them elsewhere. As its
  // place doesn't move when the form unfolds, React keeps the same input, with its focus and
  // cursor.
  const body = (
    <>
      <h2>{t('Forms.LoginSignup.signUpByEmail')}</h2>
      <form {...form.props}>
        {fullProfile && !isCollapsed && (
          <GenderChoice selected={form.values.gender} error={form.errors.gender} onChange={(gender) => form.change({ gender })} />
        )}
        {isMobile && email}
        {!isCollapsed && names}
        {!isMobile && email}
        {!isCollapsed && (
          <>
            <PasswordInput {...form.field('password')} autoComplete="new-password" data-test-id="SignupPassword" />
            {fullProfile && <ResidenceFields hasCountry hasPhone values={form.values} change={form.change} />}
            {!isMobile && <TermsAndPolicy />}
            <ValidationError error={[...Object.values(form.errors), form.error]} />
            <SubmitButton text={t('Navbar.Buttons.joinTavendi')} loading={form.isSending} data-test-id="SignupSubmit" />
          </>
        )}
      </form>
    </>
  );
  const social = <SocialLoginButtons afterLogin={untilReplaced} />;
  // On a phone the terms stand at the very end, and so show even while the form is folded;
  // elsewhere they are part of the form, above its button. A title from the caller is used only
  // off the phone.
  return (
    <AuthFormContainer afterLogin={afterLogin} testId="SignupForm">
      <AuthHeader
        title={isMobile ? t('Form.SignUp.createAnAccount') : (title ?? t('Form.SignUp.createAnAccount'))}
        text={t('Form.SignUp.subText')}
      />
      {isMobile ? body : social}
      <Separator text={isMobile ? t('Form.SignUp.orText') : undefined} />
      {isMobile ? social : body}
      <AuthToggleLink testId="LoginLink" email={form.values.email} />
      {isMobile && <TermsAndPolicy />}
    </AuthFormContainer>
  );
}
