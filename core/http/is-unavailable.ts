import { isApiError } from './api-client';

/** There is no such record, no longer, or none for the account in use. */
export const isUnavailable = (failure: unknown) => isApiError(failure) && [403, 404, 410].includes(failure.status);
