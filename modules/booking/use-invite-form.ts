import { useTranslation } from 'core/i18n/use-translation';
import { useAccount } from 'modules/auth/use-account';
import { useForm } from 'modules/ui/components/forms/use-form';
import type { Crew } from './use-other-guests';

export const hasEmail = (text: string) => /\S+@\S+\.\S+/.test(text);
/** Friends are invited one by one. */
const isOneEmail = (text: string) => hasEmail(text) && !/[\s,;]|@.*@/.test(text);

/** Where the guest types the address of a friend who is to come along. */
export function useInviteForm({ invite }: Pick<Crew, 'invite'>) {
  const { t } = useTranslation();
  const own = useAccount().account?.email;
  return useForm({
    start: { friendsemail: '' },
    check({ friendsemail }) {
      const isOwn = friendsemail.toLowerCase() === own?.toLowerCase();
      if (isOwn) return { friendsemail: t('TravelCrew.Invites.yourself') };
      return { friendsemail: isOneEmail(friendsemail) ? null : t('Forms.Refusals.EmailAddressInvalid') };
    },
    send: ({ friendsemail }) => invite(friendsemail),
  });
}
export type InviteForm = ReturnType<typeof useInviteForm>;
