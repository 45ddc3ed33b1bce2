import { apiClient } from 'core/http/api-client';
import type { PublicHostProfile } from 'core/records/host';
import { publicHostAddress } from './first-addresses';

export const getPublicHost = (key: string, lang: string) => apiClient(publicHostAddress(key, lang)).get<PublicHostProfile>();
