import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { LoginReply } from 'core/records/session';
import { signInWithApple } from 'platform/sign-in/apple';

/** Lets somebody sign in with Apple, and logs them in: our backend alone can read what Apple answers. */
export async function logInWithApple(companyName?: string) {
  const answer = await signInWithApple();
  const client = apiClient(address`/api/v1/authentication/apple`, { repeat: false, isUnasked: true });
  return client.post<LoginReply>({ ...answer, companyName });
}
