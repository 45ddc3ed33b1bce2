/*
 * Checks single sign-up fields: each validator gets the typed text and returns a translated
 * message, or null where nothing is wrong.
 */
import { Translator, type TextKey } from 'core/i18n/translator';

/** Says in words what is wrong with a value as it was typed, if anything is. */
const validator = (findFault: (value: string) => TextKey | null) => (value: string) => {
  // Translated at the time of the check, not when the module loads.
  const fault = findFault(value);
  return fault && Translator.i18n(fault);
};

const LOCAL = /[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+"/;
const DOMAIN = /\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,}/;
const EMAIL = new RegExp(`^(?:${LOCAL.source})@(?:${DOMAIN.source})$`, 'i');

export const validateEmail = validator((email) => {
  if (!email) return 'SignUpForm.Errors.emailEmptyInline';
  return EMAIL.test(email) ? null : 'SignUpForm.Errors.emailNotValidInline';
});

export const validateFirstName = validator((name) => {
  if (!name) return 'SignUpForm.Errors.firstNameEmptyInline';
  // "J" is too short, "Jo" passes. Spaces count, as nothing is trimmed.
  return name.length < 2 ? 'SignUpForm.Errors.firstNameTooShortInline' : null;
});

export const validateLastName = validator((name) => {
  if (!name) return 'SignUpForm.Errors.lastNameEmptyInline';
  return name.length < 2 ? 'SignUpForm.Errors.lastNameTooShortInline' : null;
});

/**
 * Empty and too short share one message: seven characters fail, eight pass.
 */
export const validatePassword = validator((password) =>
  password.length < 8 ? 'SignUpForm.Errors.passwordEmptyOrTooShortInline' : null,
);

export const validateGender = validator((gender) =>
  ['man', 'woman', 'other'].includes(gender) ? null : 'SignUpForm.Errors.genderEmptyInline',
);
