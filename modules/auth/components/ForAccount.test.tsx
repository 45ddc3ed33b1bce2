/*
 * Shows `ForAccount` under a context that the test sets by hand, and tells two endings apart. When
 * only the session goes, the page stays; when `accountLeft$` has fired first, the log-in takes its
 * place.
 */
import { act, render } from '@testing-library/react';
import { Subject } from 'rxjs';
import { expect, test } from 'vitest';
import { provideServices } from 'core/hub';
import type { Account } from 'core/records/account';
import { AccountContext, type CurrentAccount } from '../use-account';
import { ForAccount } from './ForAccount';

const EMMA: CurrentAccount = { loading: false, account: { id: 'emma' } as Account };
const NOBODY: CurrentAccount = { loading: false, account: null };

test('a page stays when its session ends, and goes with its account', () => {
  const accountLeft$ = new Subject<void>();
  // Must come before the first render, since `ForAccount` subscribes to it from the hub once
  // mounted.
  provideServices({ accountLeft$ });
  const page = (current: CurrentAccount) => (
    <AccountContext value={current}>
      <ForAccount login="Log in">{({ id }) => `Page of ${id}`}</ForAccount>
    </AccountContext>
  );
  const { container, rerender } = render(page(EMMA));
  rerender(page(NOBODY));
  expect(container.textContent).toBe('Page of emma');

  rerender(page(EMMA));
  act(() => accountLeft$.next()); // the session follows a moment later
  rerender(page(NOBODY));
  expect(container.textContent).toBe('Log in');
});
