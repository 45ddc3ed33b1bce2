import deepEqual from 'fast-deep-equal';
import { useEffect } from 'react';
import { peopleApi } from 'core/api/people';
import { withChangedFields } from 'core/queries/with-changed-fields';
import type { Account, Gender } from 'core/records/account';
import { logRequest } from 'core/store/log-dispatch';
import { refreshAccount } from 'modules/auth/refresh-account';
import { useForm, type FieldErrors } from 'modules/ui/components/forms/use-form';
import { trackSaved } from './track-saved';
import { useOwnAccount } from './use-own-account';

/** What the forms change of a host's account. It is saved all at once. */
const profileOf = (account: Account) => ({
  firstName: account.firstName || '',
  lastName: account.lastName_full || account.lastName || '',
  day_of_birth: account.day_of_birth ?? '',
  gender: account.gender ?? '',
  personalTitle: account.personal_title ?? '',
  long_bio: account.long_bio ?? '',
  email: account.email,
  phone: account.phone ?? '',
});
type Profile = ReturnType<typeof profileOf>;

/** What the account has of it once it is saved. */
const savedOf = ({ lastName, personalTitle, gender, ...rest }: Profile): Partial<Account> => ({
  ...rest,
  lastName_full: lastName,
  personal_title: personalTitle,
  gender: (gender || null) as Gender | null,
});

interface Options<Name extends keyof Profile> {
  /** By which analytics know the form. */
  name: string;
  /** What the form shows; all else stays as it is. */
  fields: readonly Name[];
  check?: (values: Pick<Profile, Name>) => FieldErrors<Pick<Profile, Name>>;
}

/** A form over a part of the host's own account. */
export function useAccountForm<Name extends keyof Profile>({ name, fields, check }: Options<Name>) {
  const account = useOwnAccount();
  const known = profileOf(account);
  // Another device may have changed it since the program began.
  useEffect(() => void refreshAccount(), []);
  const category = `${name} form`;
  type Values = Pick<Profile, Name>;
  /** All of the profile is replaced: what the host hasn't changed goes back as it is now. */
  const changed = (now: Account, before: readonly Values[], values: Values) =>
    withChangedFields<Partial<Profile>>(profileOf(now), before, values) as Profile;
  const form = useForm({
    start: Object.fromEntries(fields.map((field) => [field, known[field]])) as Values,
    check,
    keptAs: category,
    async send(values, before) {
      const now = await peopleApi.getOwnAccount();
      const profile = changed(now, before, values);
      const { phone, ...details } = profile;
      const fullName = `${details.firstName} ${details.lastName}`.trim();
      const languages = (now.languages ?? []).map(({ language_code }) => language_code);
      await logRequest('SET_ACCOUNT_INFO', () =>
        peopleApi.replaceProfile(account.id, { details: { ...details, fullName, languages }, phone }),
      );
      trackSaved(category, account.id);
      void refreshAccount(savedOf(profile));
    },
    async hasArrived(values, before) {
      const now = await peopleApi.getOwnAccount();
      const isThere = deepEqual(changed(now, before, values), profileOf(now));
      if (isThere) void refreshAccount(now);
      return isThere;
    },
  });
  return { ...form, category };
}
