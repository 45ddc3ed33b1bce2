/*
 * Fetches the currency rates from the backend and hands them on unchanged.
 */
import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { CurrencyRates } from 'core/records/currency';

export const getCurrencyRates = () => apiClient(address`/api/v1/currency/rates`).get<CurrencyRates>();
