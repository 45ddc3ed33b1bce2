import { BehaviorSubject, Subject } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { Analytics } from 'core/analytics/analytics';
import * as api from 'core/api/interest';
import { cachedState, type AuthState } from 'modules/auth/auth-state';
import type { PermissionState } from '../app-services';
import { keepInterest } from './interest';

/** A second after the start: the page was busy until then. */
const NOW = '2027-05-01T09:30:00';
const emma = { accountId: 'emma', realAccountId: 'emma', token: 't' };
const permissions = (push: boolean | null) =>
  ({ camera: true, push, location: { inUse: true, background: false } }) as PermissionState;
const PERMISSIONS = { 'APP.perms.camera': 'true', 'APP.perms.gps.inUse': 'true', 'APP.perms.gps.always': 'false' };

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2027-05-01T09:29:59Z') });
  vi.spyOn(Analytics, 'track').mockReturnValue();
  vi.spyOn(Analytics, 'appOpen').mockReturnValue();
  window.phone = { platformId: 'android' } as Phone;
  return () => {
    vi.useRealTimers();
    delete window.phone;
  };
});

test('sends what the backend doesn’t know yet, and again what it has not got', async () => {
  const read = vi
    .spyOn(api, 'fetchInterest')
    .mockResolvedValue({ ...PERMISSIONS, 'APP.perms.push': 'null', 'APP.platform': 'ios' });
  const sent = vi.spyOn(api, 'sendInterest').mockResolvedValue({});
  const authState$ = new Subject<AuthState>();
  const permissions$ = new BehaviorSubject(permissions(null));
  keepInterest(authState$, permissions$);
  authState$.next(cachedState(emma));
  await vi.runAllTimersAsync();
  expect(read).not.toHaveBeenCalled();

  authState$.next({ loading: false, offline: false, authInfo: emma });
  authState$.next({ loading: false, offline: false, authInfo: { ...emma, token: 'renewed' } });
  await vi.runAllTimersAsync();
  expect(read).toHaveBeenCalledTimes(1);
  expect(sent.mock.calls).toEqual([[{ 'APP.platform': 'android' }], [{ 'APP.lastopen': NOW, 'APP.firstopen': NOW }]]);
  expect(Analytics.track).toHaveBeenCalledWith('App', 'First open', 'android', undefined);

  sent.mockClear().mockRejectedValueOnce(new Error('offline'));
  for (const push of [true, true, null]) {
    permissions$.next(permissions(push));
    await vi.runAllTimersAsync();
  }
  expect(sent.mock.calls.map(([entries]) => entries['APP.perms.push'])).toEqual(['true', 'true', 'null']);
});
