import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { Language } from './languages';

/** Keeps a person's language on the backend: the one they chose, or the one their address or browser named. */
export const LanguagesApi = {
  setPreferredLanguage: (code: Language) => apiClient(address`/api/v1/languages/preferred/${code}`).put(),
  setImplicitLanguage: (code: Language) => apiClient(address`/api/v1/languages/implicit/${code}`, { isUnasked: true }).put(),
};
