import { isLostNetwork, isRefusal } from 'core/http/api-client';
import { Translator } from './translator';

/** A failure whose message is meant for people, in their language. */
export class ReadableError extends Error {}

/**
 * What to tell people of something that failed: why the backend refused it, that there is no network, or only that it
 * failed. What a broken server says is for nobody.
 */
export function failureText(failure: unknown, otherwise = Translator.i18n('Errors.general')) {
  if (failure instanceof ReadableError && failure.message) return failure.message;
  if (isLostNetwork(failure)) return Translator.i18n('UserEnvironment.Common.noInternetConnection');
  const said = isRefusal(failure) && (failure.responseJson as { message?: unknown } | null | undefined)?.message;
  return typeof said === 'string' && said ? said : otherwise;
}
