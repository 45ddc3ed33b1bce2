/*
 * Drives `reportAccount` with two hand-fed subjects, one for the session and one for the account,
 * and reads from the events pushed whose account they carry.
 */
import { BehaviorSubject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { NewAnalytics } from 'core/analytics/new-analytics';
import type { Account } from 'core/records/account';
import type { AccountState } from './account-state';
import type { AuthInfo } from './auth-state';
import { reportAccount } from './report-account';

test('an event belongs to the account in use, and to nobody after an expired session', () => {
  const sent = vi.spyOn(NewAnalytics, 'pushVostrel').mockReturnValue();
  // Triggers a fresh event each time, since a change of account shows only in the payload of the
  // next one.
  const reported = () => {
    NewAnalytics.milestone();
    return (sent.mock.lastCall![0].payload as { account: object }).account;
  };
  const session = (id: string): AuthInfo => ({ accountId: id, realAccountId: id, token: '' });
  const state = (id: string): AccountState => ({ loading: false, account: { id } as Account });
  const authInfo = new BehaviorSubject<AuthInfo | null>(session('emma'));
  const account = new BehaviorSubject(state('emma'));
  reportAccount(authInfo, account);
  expect(reported()).toEqual({ id: 'emma' });
  authInfo.next(null);
  expect(reported()).toEqual({});
  authInfo.next(session('jonas'));
  // The session is already that of 'jonas' while the account subject still holds 'emma'; the ids
  // differ, so the event carries nobody.
  expect(reported()).toEqual({});
  account.next(state('jonas'));
  expect(reported()).toEqual({ id: 'jonas' });
});
