/*
 * Answers questions about an account by whether a field of it is truthy.
 */
import type { Account } from 'core/records/account';

/** What an account may do. A missing account may do nothing. */
export class AccountRoles {
  constructor(private readonly account?: Account | null) {}

  /**
   * Walks a dotted path step by step: 'a.b' reads account.a.b, and a missing step ends in false
   * instead of throwing.
   */
  has = (path: string) =>
    !!path.split('.').reduce<unknown>((at, name) => (at as Record<string, unknown> | null | undefined)?.[name], this.account);
  isLoggedIn = () => this.has('isLoggedIn');
  isUnlogged = () => !this.isLoggedIn();
  isGuest = () => this.has('is_guest');
  isHost = () => this.has('is_host');
  isOrganizer = () => this.has('is_organizer');
  isAmbassador = () => this.has('is_ambassador');
  isAdmin = () => this.has('is_admin');
  isPuppet = () => this.has('is_puppet');
}
