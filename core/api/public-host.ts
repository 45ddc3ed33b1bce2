import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { PublicHostProfile } from 'core/records/host';

/** A host as everybody may see them, by the name in their address or by id. */
export const getPublicHost = (key: string, lang: string) =>
  apiClient(withQueryValues(address`/api/v1/hosts/${key}`, { lang })).get<PublicHostProfile>();
