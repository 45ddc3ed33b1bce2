import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { PublicHostProfile } from 'core/records/host';

/** A host as everybody may see them, by the name in their address or by id. */
export const getPublicHost = (key: string) => apiClient(address`/api/v1/hosts/${key}`).get<PublicHostProfile>();
