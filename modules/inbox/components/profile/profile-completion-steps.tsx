/*
 * Defines the steps for completing a profile and decides which of them an account needs. An
 * account is first turned into the form's shape, and then one test for a missing field serves both
 * purposes: choosing the steps and checking the input of a step. A step is therefore chosen for
 * the same reasons for which its form would be refused.
 */
import type { ReactNode } from 'react';
import { Translator, type TextKey } from 'core/i18n/translator';
import type { Account } from 'core/records/account';
import { isDefaultAvatar } from 'modules/booking/default-avatar';
import { profileOf, type ProfileForm } from 'modules/inbox/profile-form';
import type { FieldErrors } from 'modules/ui/components/forms/use-form';
import { CountryAndLangForm } from './CountryAndLangForm';
import { PersonalInfoForm } from './PersonalInfoForm';
import { PhoneNumberForm } from './PhoneNumberForm';
import { ProfilePictureForm } from './ProfilePictureForm';
import { UserNameForm } from './UserNameForm';

export interface ProfileStepProps {
  state: ProfileForm;
  errors: FieldErrors<ProfileForm>;
  /**
   * Takes just the fields that changed, so that a form need not know the rest of the profile.
   */
  onChange: (changes: Partial<ProfileForm>) => void;
}

export interface ProfileStep {
  key: 'names' | 'phone' | 'info' | 'photo' | 'details';
  /** What it asks for. */
  fields: readonly (keyof ProfileForm)[];
  /**
   * A key and not a text, so that it is translated when shown, in the language of that moment.
   */
  description: TextKey;
  /**
   * Returns an element instead of calling the form as a function, so that the form's hooks belong
   * to a component of their own.
   */
  renderForm: (props: ProfileStepProps) => ReactNode;
}

/** Guests are asked for one thing at a time, in this order. */
export const PROFILE_COMPLETION_STEPS: readonly ProfileStep[] = [
  {
    key: 'names',
    fields: ['firstName', 'lastName'],
    description: 'Inbox.Profile.namesText',
    renderForm: (props) => <UserNameForm {...props} />,
  },
  {
    key: 'phone',
    fields: ['phone'],
    description: 'Inbox.Profile.phoneText',
    renderForm: (props) => <PhoneNumberForm {...props} />,
  },
  {
    key: 'info',
    fields: ['dateOfBirth', 'gender'],
    description: 'Inbox.Profile.infoText',
    renderForm: (props) => <PersonalInfoForm {...props} />,
  },
  {
    key: 'photo',
    fields: ['photo'],
    description: 'Inbox.Profile.photoText',
    renderForm: (props) => <ProfilePictureForm {...props} />,
  },
  {
    key: 'details',
    fields: ['country', 'languages'],
    description: 'Inbox.Profile.detailsText',
    renderForm: (props) => <CountryAndLangForm {...props} />,
  },
];

/**
 * The length works for texts and lists alike, which requires that the profile holds empty ones in
 * place of null or undefined. A default avatar has an address but counts as no photo.
 */
const isMissing = (profile: ProfileForm, field: keyof ProfileForm) =>
  profile[field].length === 0 || (field === 'photo' && isDefaultAvatar(profile.photo));

/** What is wrong with the fields of a step. */
export const validateStep = ({ fields }: ProfileStep, profile: ProfileForm): FieldErrors<ProfileForm> =>
  Object.fromEntries(
    fields
      .filter((field) => isMissing(profile, field))
      .map((field) => [field, Translator.i18n(field === 'photo' ? 'Inbox.Profile.photoRequired' : 'Forms.Errors.fieldRequired')]),
  );

/** The steps that ask for something that an account lacks. */
export function stepsFor(account: Account) {
  const profile = profileOf(account);
  // One missing field is enough: with a date of birth but no gender, the 'info' step is asked for
  // with both fields. Filtering keeps the order of the list.
  return PROFILE_COMPLETION_STEPS.filter(({ fields }) => fields.some((field) => isMissing(profile, field)));
}
