import { filter, firstValueFrom } from 'rxjs';
import { hub } from 'core/hub';
import { languageFor } from 'core/i18n/detect-language';
import { LANGUAGE_AT_LOAD } from 'core/i18n/translator';
import type { AccountState } from './account-state';

/**
 * For what a page does by itself once somebody has logged in. Where they prefer another language, it is loaded anew in that one
 * first, and would do its work twice.
 */
export async function untilLanguageSettles() {
  const isSettled = filter<AccountState>(
    ({ account }) => !!account && languageFor(account, LANGUAGE_AT_LOAD) === LANGUAGE_AT_LOAD,
  );
  await firstValueFrom(hub.realAccount$.pipe(isSettled));
}
