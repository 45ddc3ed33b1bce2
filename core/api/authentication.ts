import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { LoginReply } from 'core/records/session';

export type SignInService = 'apple' | 'facebook' | 'google';

/** A request whose answer was lost isn't sent again: links work once, and nobody wants two mails. */
const once = (url: string) => apiClient(url, { repeat: false, isUnasked: true });

/** Forgotten and changed passwords, and accounts that wait for their first one. A refusal says why in its `message`. */
export const authenticationApi = {
  logIn: (email: string, password: string, companyName?: string) =>
    once(address`/api/v1/authentication/userpass`).post<LoginReply>({ username: email.trim(), password, companyName }),
  requestPasswordReset: (email: string) => once(address`/api/v1/authentication/request-reset`).post({ email }),
  /** `token` came with the link of a mail. */
  setNewPassword: (password: string, token: string) =>
    once(address`/api/v1/authentication/reset`).post({ password, logintoken: token }),
  changePassword: (currentPassword: string, updatedPassword: string) =>
    apiClient(address`/api/v1/authentication/change`, { repeat: false }).post({ updatedPassword, currentPassword }),
  activateWithPassword: (token: string, password: string) =>
    once(address`/api/v1/authentication/activate/userpass/${token}`).post<LoginReply>({ password }),
  /** `info` is what the service told; for Apple, the login that it led to. */
  activateWithProvider: (service: SignInService, token: string, info: object & { email?: string }) =>
    once(address`/api/v1/authentication/activate/${service}/${token}`).post<LoginReply>({ email: info.email?.trim(), info }),
};
