/*
 * Checks that the hook acts on a preferred language from the backend and leaves one from the
 * device's copy alone. A spy stands in for the language change, so nothing is really switched.
 */
import { renderHook } from '@testing-library/react';
import { of } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { provideServices } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import type { Account } from 'core/records/account';
import { useLocaleSync } from './use-locale-sync';

test.each([
  ['the backend', undefined, ['fr']],
  // It may stem from before the last choice, and would undo that.
  ["the device's copy of the account", true, []],
] as const)('a preferred language from %s', (_source, fromCache, chosen) => {
  const choose = vi.spyOn(Translator, 'setLanguageCode').mockResolvedValue(Translator.singleton);
  const account = { id: 'camille', preferredLang: 'fr' } as Account;
  provideServices({ realAccount$: of({ account, fromCache, loading: false }) });
  // Unmounting at once is early enough: `of` emits synchronously, while the effect subscribes.
  renderHook(useLocaleSync).unmount();
  expect(choose.mock.calls.flat()).toEqual(chosen);
});
