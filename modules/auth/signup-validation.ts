import type { TextKey } from 'core/i18n/translator';

/** Each finds what is wrong with a value as it was typed: the key of a text, or nothing. */
type Validator = (value: string) => TextKey | null;

const LOCAL = /[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+"/;
const DOMAIN = /\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,}/;
const EMAIL = new RegExp(`^(?:${LOCAL.source})@(?:${DOMAIN.source})$`, 'i');

export const validateEmail: Validator = (email) => {
  if (!email) return 'SignUpForm.Errors.emailEmptyInline';
  return EMAIL.test(email) ? null : 'SignUpForm.Errors.emailNotValidInline';
};

export const validateFirstName: Validator = (name) => {
  if (!name) return 'SignUpForm.Errors.firstNameEmptyInline';
  return name.length < 2 ? 'SignUpForm.Errors.firstNameTooShortInline' : null;
};

export const validateLastName: Validator = (name) => {
  if (!name) return 'SignUpForm.Errors.lastNameEmptyInline';
  return name.length < 2 ? 'SignUpForm.Errors.lastNameTooShortInline' : null;
};

export const validatePassword: Validator = (password) =>
  password.length < 8 ? 'SignUpForm.Errors.passwordEmptyOrTooShortInline' : null;

export const validateGender: Validator = (gender) =>
  ['man', 'woman', 'other'].includes(gender) ? null : 'SignUpForm.Errors.genderEmptyInline';
