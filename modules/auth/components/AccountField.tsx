/** Tells password managers to which account a new password belongs. Nobody sees it. */
export const AccountField = ({ email }: { email?: string }) => (
  <input hidden readOnly type="email" name="username" autoComplete="username" value={email ?? ''} />
);
