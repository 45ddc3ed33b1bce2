/**
 * Tells later whether the account of this moment is still in use. What waits for its turn or for the line must not be done in the
 * name of somebody who has logged in since.
 */
export function watchAccountChange() {
  const { tdAccountId } = window;
  return { isInUse: () => !tdAccountId || tdAccountId === window.tdAccountId };
}
