/*
 * Waits until the account is known, then either takes the place in the group or sends the visitor
 * to log in. The effect runs goOn, which calls join with an account and logIn without one. logIn
 * hands the present path and query on, so that the visitor can return here with an account and
 * reach join. A success leads to the schedule; a refusal goes to the parent as text, and the
 * visitor back to the invitation.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { acceptInvitation, requestOtherGuests } from 'core/api/trips';
import { recoverLostAnswer } from 'core/http/recover-lost-answer';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import type { Account } from 'core/records/account';
import { untilLanguageSettles } from 'modules/auth/until-language-settles';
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
    // Set before the first await, so a second run of the effect for the same account stops at the
    // check above instead of asking twice. Another account's id still passes.
    joined.current = account_id;
    const isStillHere = browserHistory.here();
    await untilLanguageSettles();
    if (!isStillHere()) return;
    const leadOn = (path: string) => isStillHere() && browserHistory.replace(path);
    // A place is kept for who was invited by mail. It goes to the first account that opens the link, whichever that is.
    const invited = new URLSearchParams(search).get('email') || email;
    const country = address?.country;
    const guest = { account_id, email: invited, firstName, lastName, photo, phone, day_of_birth, gender, country };
    try {
      // The second function looks for this account among the booking's other guests, which shows
      // whether the place was given although the answer never came.
      await recoverLostAnswer(acceptInvitation(bookingId, guest), async () => {
        const others = await requestOtherGuests(bookingId);
        return others.some((other) => other.account_id === account_id);
      });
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
    // Pushing keeps the invitation one step back, under the dialog. Otherwise the accept entry
    // itself is overwritten, so that going back does not land on it and start over.
    const go = isFirst ? 'push' : 'replace';
    if (email && token) browserHistory[go](`/activate/${encodeURIComponent(token)}/`, { ...back, email });
    else browserHistory[go](email ? '/login/' : '/signup/', { ...back, modal: true, email });
  }
  const goOn = useEffectEvent(() => {
    onRefused(undefined);
    if (account) void join(account);
    else logIn();
  });
  useEffect(() => {
    // Depends on the id rather than on the account object, so a fresh object for the same person
    // does not start this again.
    if (!loading) goOn();
  }, [loading, account?.id]);

  return loading || account ? <LoadingPortal /> : null;
}
