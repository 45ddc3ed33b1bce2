import { Translator, type TextKey } from 'core/i18n/translator';
import type { Account } from 'core/records/account';
import { isDefaultAvatar } from 'modules/ui/components/pictures/default-avatar';
import type { FieldErrors } from 'modules/ui/components/forms/use-form';
import { profileOf, type ProfileForm } from './profile-form';

interface Step {
  /** What it asks for. */
  fields: readonly (keyof ProfileForm)[];
  description: TextKey;
}

/** Guests are asked for one thing at a time, in this order. */
export const PROFILE_COMPLETION_STEPS = {
  names: { fields: ['firstName', 'lastName'], description: 'Inbox.Profile.namesText' },
  phone: { fields: ['phone'], description: 'Inbox.Profile.phoneText' },
  info: { fields: ['dateOfBirth', 'gender'], description: 'Inbox.Profile.infoText' },
  photo: { fields: ['photo'], description: 'Inbox.Profile.photoText' },
  details: { fields: ['country', 'languages'], description: 'Inbox.Profile.detailsText' },
} as const satisfies Record<string, Step>;

export type ProfileStepName = keyof typeof PROFILE_COMPLETION_STEPS;
export const PROFILE_STEP_NAMES = Object.keys(PROFILE_COMPLETION_STEPS) as ProfileStepName[];

const missingIn = (profile: ProfileForm, step: ProfileStepName) =>
  PROFILE_COMPLETION_STEPS[step].fields.filter(
    (field) => profile[field].length === 0 || (field === 'photo' && isDefaultAvatar(profile.photo)),
  );

/** What is wrong with the fields of a step. */
export const validateStep = (step: ProfileStepName, profile: ProfileForm): FieldErrors<ProfileForm> =>
  Object.fromEntries(
    missingIn(profile, step).map((field) => [
      field,
      Translator.i18n(field === 'photo' ? 'Inbox.Profile.photoRequired' : 'Forms.Errors.fieldRequired'),
    ]),
  );

/** The steps that ask for something that an account lacks. */
export const stepsFor = (account: Account) => PROFILE_STEP_NAMES.filter((step) => missingIn(profileOf(account), step).length > 0);
