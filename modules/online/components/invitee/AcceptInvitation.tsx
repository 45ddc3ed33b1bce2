import { useEffect, useEffectEvent, useRef } from 'react';
import { acceptInvitation } from 'core/api/trips';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import type { Account } from 'core/records/account';
import { useAccount } from 'modules/auth/use-account';
import { refusalText } from 'core/i18n/refusal-text';
import { LoadingPortal } from 'modules/page/components/LoadingPortal';

interface Props {
  bookingId: string;
  onRefused: (reason: string | undefined) => void;
}

/** Gives whoever is logged in a place in the group. All others log in first, and come back here. */
export function AcceptInvitation({ bookingId, onRefused }: Props) {
  const { account, loading } = useAccount();
  const { pathname, search } = useLocation();
  const joined = useRef<string>(undefined);
  const id = encodeURIComponent(bookingId);

  async function join({ id: account_id, email, firstName, lastName, photo, phone, day_of_birth, gender, address }: Account) {
    if (joined.current === account_id) return;
    joined.current = account_id;
    const isStillHere = browserHistory.here();
    const leadOn = (path: string) => isStillHere() && browserHistory.replace(path);
    const invited = new URLSearchParams(search).get('email');
    try {
      // Who was invited by mail has a place already. Opened with another account, the link gives it that place.
      if (invited?.toLowerCase() !== email.toLowerCase()) {
        const country = address?.country;
        const guest = { account_id, email: invited ?? email, firstName, lastName, photo, phone, day_of_birth, gender, country };
        await acceptInvitation(bookingId, guest);
      }
      leadOn(`/schedule/${id}/`);
    } catch (failure) {
      onRefused(refusalText(failure));
      leadOn(`/join/${id}/${search}`);
    }
  }
  function logIn() {
    const query = new URLSearchParams(search);
    const [email, token] = [query.get('email'), query.get('tokenId')];
    const back = { returnPath: pathname, returnQuery: search };
    // Whoever comes straight here finds the invitation when they close the dialog.
    const isFirst = browserHistory.action === 'POP';
    if (isFirst) browserHistory.replace(`/join/${id}/${search}`);
    const go = isFirst ? 'push' : 'replace';
    if (email && token) browserHistory[go](`/activate/${encodeURIComponent(token)}/`, { ...back, email });
    else browserHistory[go](email ? '/login/' : '/signup/', { ...back, modal: true });
  }
  const goOn = useEffectEvent(() => {
    onRefused(undefined);
    if (account) void join(account);
    else logIn();
  });
  useEffect(() => {
    if (!loading) goOn();
  }, [loading, account?.id]);

  return loading || account ? <LoadingPortal /> : null;
}
