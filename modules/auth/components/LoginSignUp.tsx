/*
 * Renders a panel that turns between a choice, a log-in form and a sign-up form, with the social
 * buttons above each of them. The panel holds the open view and the e-mail typed last; it hears
 * the changes that bubble up from the forms and gives that e-mail to the next form as its start.
 * Both forms send through the auth service of the hub and pass back a promise that settles with
 * the log-in.
 */
import clsx from 'clsx';
import { useRef, useState, type FormEvent } from 'react';
import { flushSync } from 'react-dom';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useCountries } from 'modules/places/use-countries';
import { Button } from 'modules/ui/components/buttons/Button';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Input } from 'modules/ui/components/inputs/Input';
import { PasswordInput } from 'modules/ui/components/inputs/PasswordInput';
import { countryOfCode, firstCallingCode, phoneOf, UNITED_STATES } from '../calling-codes';
import { untilLoggedIn, untilSignedUp } from '../until-logged-in';
import { ForgotPasswordLink } from './ForgotPasswordLink';
import { GenderChoice } from './GenderChoice';
import styles from './LoginSignUp.module.css';
import { NO_RESIDENCE, ResidenceFields } from './ResidenceFields';
import { Separator } from './Separator';
import { SocialLoginButtons } from './SocialLoginButtons';
import { TermsAndPolicy } from './TermsAndPolicy';

/**
 * An option left out counts as not asked, so its field is neither shown nor checked. A phone
 * number that is asked for may still stay empty, as the check of the sign-up has no entry for it.
 */
interface Options {
  gender?: boolean;
  firstname?: boolean;
  lastname?: boolean;
  country?: boolean;
  phoneNumber?: boolean;
}

interface Props {
  showLoginInitially?: boolean;
  /** The partner under whose name people come. */
  companyName?: string;
  /** What the sign-up asks for, beside e-mail and password. */
  options?: Options;
  /** Offers to go on without an account. */
  onLoginAsGuest?: () => void;
  className?: string;
}

/** Keeps the focused field above the phone's keyboard. */
const ABOVE_KEYBOARD = { 'data-scrolloffset': 60 };

interface FormProps extends Pick<Props, 'companyName'> {
  /** As it was typed into the other form. */
  typedEmail: string;
}

function EmailLogin({ companyName, typedEmail }: FormProps) {
  const { t } = useTranslation();
  const form = useForm({
    start: { email: typedEmail, password: '' },
    // The promise has to be returned: otherwise a refused log-in would go unnoticed by the form,
    // which shows the error and the loading state.
    send: ({ email, password }) => untilLoggedIn(hub.authService.actions.loginViaEmail(email, password, companyName)),
  });
  return (
    <form {...form.props}>
      <Input
        {...form.field('email')}
        {...ABOVE_KEYBOARD}
        alwaysShowLabel
        type="email"
        autoComplete="email"
        labelName={t('Forms.Labels.email')}
        placeholder={t('Forms.Labels.email')}
      />
      <PasswordInput {...form.field('password')} {...ABOVE_KEYBOARD} alwaysShowLabel autoComplete="current-password" />
      <ValidationError error={form.error} />
      <SubmitButton text={t('Forms.Buttons.Login')} loading={form.isSending} />
    </form>
  );
}

/**
 * Holds a value for every field, whether asked for or not. A name that isn't asked for therefore
 * goes to signup as an empty string.
 */
function EmailSignUp({ companyName, typedEmail, options }: FormProps & Required<Pick<Props, 'options'>>) {
  const { t } = useTranslation();
  // Worked out on each render and kept out of the form's values. An empty callingCode in the form
  // thus goes on meaning that neither a country nor a choice by hand has set one.
  const proposedCode = firstCallingCode(useCountries());
  const form = useForm({
    start: { email: typedEmail, password: '', gender: '', firstname: '', lastname: '', ...NO_RESIDENCE },
    check({ email, password, gender, firstname, lastname, country }) {
      // Gives the text only for a field that is asked for and empty; null means no error. With the
      // default options and nothing typed, first name, last name, e-mail and password get a text,
      // while gender and country get null.
      const missing = (value: string, text: string, isAsked: boolean | undefined) => (isAsked && !value ? text : null);
      return {
        gender: missing(gender, t('SignUpForm.Errors.genderEmptyInline'), options.gender),
        firstname: missing(firstname, t('SignUpForm.Errors.firstNameEmptyInline'), options.firstname),
        lastname: missing(lastname, t('SignUpForm.Errors.lastNameEmptyInline'), options.lastname),
        email: missing(email, t('SignUpForm.Errors.emailEmptyInline'), true),
        password: missing(password, t('SignUpForm.Errors.passwordEmptyOrTooShortInline'), true),
        country: missing(country, t('SignUpForm.Errors.countryRequiredInline'), options.country),
      };
    },
    async send({ email, password, gender, firstname, lastname, country, callingCode, phoneNumber }) {
      const { signup } = hub.authService.actions;
      // The same fallback as for the fields below, so who leaves the proposed code as it is shown
      // also sends it. Without it the number would go out with an empty code.
      const phone = await phoneOf(callingCode || proposedCode, phoneNumber);
      // A gender that wasn't chosen is an empty string in the form and goes out as null. Names,
      // e-mail and password are all strings, so the compiler wouldn't notice if two of them
      // changed places.
      const events = signup(firstname, lastname, email, password, gender || null, phone, country, companyName);
      return untilSignedUp(events, email, password, companyName);
    },
  });
  // A plain function that returns an element, not a component: a component defined in here would
  // be a new type on each render, and React would drop the input together with its focus.
  const name = (field: 'firstname' | 'lastname', label: string, autoComplete: string) => (
    <Input {...form.field(field)} alwaysShowLabel required autoComplete={autoComplete} labelName={label} placeholder={label} />
  );
  return (
    <form {...form.props}>
      {options.gender && (
        <GenderChoice selected={form.values.gender} error={form.errors.gender} onChange={(gender) => form.change({ gender })} />
      )}
      {options.firstname && name('firstname', t('Forms.Labels.firstName'), 'given-name')}
      {options.lastname && name('lastname', t('Forms.Labels.lastName'), 'family-name')}
      <Input
        {...form.field('email')}
        alwaysShowLabel
        required
        type="email"
        autoComplete="email"
        labelName={t('Forms.Labels.email')}
        placeholder={t('Forms.Labels.email')}
      />
      <PasswordInput {...form.field('password')} alwaysShowLabel autoComplete="new-password" />
      <ResidenceFields
        hasCountry={options.country}
        hasPhone={options.phoneNumber}
        firstCode={UNITED_STATES}
        values={{ ...form.values, callingCode: form.values.callingCode || proposedCode }}
        countryError={form.errors.country}
        change={(changes) => {
          // A code chosen by hand brings its country along. A picked country or a typed number
          // comes without isCodeChosen and passes through unchanged, and so does a choice of the
          // empty code.
          const { callingCode, isCodeChosen } = changes;
          form.change(isCodeChosen && callingCode ? { ...changes, country: countryOfCode(callingCode) } : changes);
        }}
      />
      <ValidationError error={[form.errors.gender, form.error]} />
      <SubmitButton text={t('Forms.Buttons.signUp')} loading={form.isSending} />
    </form>
  );
}

/** Ways to log in and to sign up for a page that needs an account. Once there is one, the page takes the panel away. */
export function LoginSignUp({
  showLoginInitially = false,
  companyName,
  options = { firstname: true, lastname: true },
  onLoginAsGuest,
  className,
}: Props) {
  const { t } = useTranslation();
  // One view at a time. The choice is only a start: every button leads to the log-in or the
  // sign-up, and none leads back to it.
  const [view, setView] = useState<'login' | 'choice' | 'signup'>(showLoginInitially ? 'login' : 'choice');
  const isLogin = view === 'login';
  const [typedEmail, setTypedEmail] = useState('');
  // React lets change events bubble, so one handler on the panel serves whichever form is open.
  // Selects such as the country report here too, hence the test for an input before its name is
  // read.
  const keepEmail = ({ target }: FormEvent) => {
    if (target instanceof HTMLInputElement && target.name === 'email') setTypedEmail(target.value);
  };
  // The typed e-mail changes with each letter, but is meant for the form that opens next: who
  // types an address into the log-in and turns to the sign-up finds it there.
  const forms = { companyName, typedEmail };
  const panel = useRef<HTMLDivElement>(null);
  /** Whoever asks for a form can type at once. */
  function turn(next: typeof view) {
    // Renders the new view before the next line runs. With a plain setView the query would still
    // see the old view, which has no form at all when it is the choice.
    flushSync(() => setView(next));
    // The panel is there whenever this runs, because turn is called only by buttons inside it.
    takeFocus(panel.current!.querySelector('input'));
  }
  const turnTo = (next: typeof view, text: string) => (
    <Button plain onClick={() => turn(next)}>
      {text}
    </Button>
  );
  // The social buttons keep their place in all views, so a sign-in under way, or its error,
  // outlasts a turn from one form to the other. They get no afterLogin and therefore stop loading
  // as soon as somebody is logged in.
  return (
    <div ref={panel} className={clsx(styles.LoginSignUp, className)} onChange={keepEmail}>
      <SocialLoginButtons isLogin={isLogin} companyName={companyName} />
      <Separator />
      {isLogin && <EmailLogin {...forms} />}
      {view === 'signup' && <EmailSignUp {...forms} options={options} />}
      {view === 'choice' && (
        <Button fullWidth onClick={() => turn('signup')}>
          {t('Forms.Buttons.signUpWithEmail')}
        </Button>
      )}
      {onLoginAsGuest && (
        <Button invertedBorder fullWidth className={styles.GuestLogin} onClick={onLoginAsGuest}>
          {t('Forms.LoginSignup.continueAsGuest')}
        </Button>
      )}
      <div className={styles.Links}>
        {isLogin ? (
          <>
            {turnTo('signup', t('Forms.Buttons.noAccountSignUpHere'))}
            <ForgotPasswordLink />
          </>
        ) : (
          <>
            {t('Forms.Buttons.alreadyHaveAnAccountLogin')} {turnTo('login', t('Forms.LoginSignup.logInHere'))}
          </>
        )}
      </div>
      {view === 'signup' && <TermsAndPolicy />}
    </div>
  );
}
