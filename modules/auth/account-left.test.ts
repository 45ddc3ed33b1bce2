/*
 * Checks which sequences of accounts and logouts make whenAccountLeft emit, and what stays on the
 * device afterwards. Several subscriptions over the same localStorage act as reloads and as other
 * windows, so the storage is emptied after each test to forget the last account.
 */
import { Subject } from 'rxjs';
import { afterEach, expect, test } from 'vitest';
import { accountCache } from 'core/browser/storage-cache';
import { whenAccountLeft } from './account-left';

afterEach(() => localStorage.clear());

// Null ids are skipped, so emma, null, jonas counts one change, from emma to jonas; an account
// that follows none counts zero.
test.each([
  ['an expired session and the login that follows', ['emma', null, 'emma'], 0],
  ['a login after words were written without one', [null, 'emma'], 0],
  ['another account after an expired session', ['emma', null, 'jonas'], 1],
  ['another account after an expired session and a reload', ['emma', null, 'reload', 'jonas'], 1],
  ['a logout, whoever comes next', ['emma', 'logout', null, 'jonas'], 1],
  ['an organizer who acts as a host, and is themselves again', ['sofia', 'noor', 'sofia'], 2],
])('%s', (_case, steps, expected) => {
  let times = 0;
  const accountIds = new Subject<string | null>();
  const logouts = new Subject<void>();
  const start = () => whenAccountLeft(accountIds, logouts).subscribe(() => times++);
  let listening = start();
  for (const step of steps) {
    if (step === 'logout') logouts.next();
    else if (step !== 'reload') accountIds.next(step);
    else {
      // A new subscription reads the last account from the device, as a page does after a reload.
      listening.unsubscribe();
      listening = start();
    }
  }
  expect(times).toBe(expected);
});

test('a window that hears late of another account leaves what that one has begun to write', () => {
  const accountIds = new Subject<string | null>();
  whenAccountLeft(accountIds, new Subject()).subscribe();
  accountIds.next('emma');
  accountCache.set('draft', 'of Emma');
  const elsewhere = new Subject<string | null>();
  whenAccountLeft(elsewhere, new Subject()).subscribe();
  elsewhere.next('noor');
  expect(accountCache.get('draft')).toBeNull();
  accountCache.set('draft', 'of Noor');
  // The device already names noor as its last account, so this window empties nothing a second
  // time.
  accountIds.next('noor');
  expect(accountCache.get('draft')).toBe('of Noor');
});
