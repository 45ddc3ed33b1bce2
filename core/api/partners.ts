import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { PartnerCompany } from 'core/records/partner';

/** A company that offers experiences to its people, by the key that links to us carry. */
export const getPartnerCompany = (key: string) => apiClient(address`/api/v1/cobranding/company/${key}`).get<PartnerCompany>();
