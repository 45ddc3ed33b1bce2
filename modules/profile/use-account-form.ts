import { firstValueFrom } from 'rxjs';
import { peopleApi } from 'core/api/people';
import { hub } from 'core/hub';
import type { Account } from 'core/records/account';
import { logRequest } from 'core/store/log-dispatch';
import { useForm, type FieldErrors } from 'modules/ui/components/forms/use-form';
import { trackSaved } from './track-saved';
import { useOwnAccount } from './use-own-account';

/** What the forms change of a host's account. It is saved all at once. */
const profileOf = (account: Account) => ({
  firstName: account.firstName,
  lastName: account.lastName_full ?? account.lastName,
  day_of_birth: account.day_of_birth ?? '',
  gender: account.gender ?? '',
  personalTitle: account.personal_title ?? '',
  long_bio: account.long_bio ?? '',
  email: account.email,
  phone: account.phone ?? '',
});
type Profile = ReturnType<typeof profileOf>;

/** Lets the rest of the program know what has become of the account. */
export async function refreshAccount() {
  const { accountAggregate } = await firstValueFrom(hub.aggregates$);
  accountAggregate.actions.refreshAccount();
}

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
  const category = `${name} form`;
  const form = useForm({
    start: Object.fromEntries(fields.map((field) => [field, known[field]])) as Pick<Profile, Name>,
    check,
    async send(values) {
      const { phone, ...details } = { ...known, ...values };
      const fullName = `${details.firstName} ${details.lastName}`;
      const languages = (account.languages ?? []).map(({ language_code }) => language_code);
      await logRequest('SET_ACCOUNT_INFO', () =>
        peopleApi.replaceProfile(account.id, { details: { ...details, fullName, languages }, phone }),
      );
      trackSaved(category, account.id);
      void refreshAccount();
    },
  });
  return { ...form, category };
}
