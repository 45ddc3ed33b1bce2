/** Tells the console what happens to a form. */
export const logDispatch = (action: string, detail?: string) =>
  console.info(`%cDispatcher: ${action} ${detail ? `- ${detail}` : ''}`, 'color: #bada55;');

/** The same for a request: that it leaves, and how it ends, with what `detailOf` says of the answer. */
export async function logRequest<Answer>(
  action: string,
  send: () => Promise<Answer>,
  detailOf?: (answer: Answer) => string | undefined,
) {
  logDispatch(action);
  try {
    const answer = await send();
    logDispatch(`${action}_SUCCESS`, detailOf?.(answer));
    return answer;
  } catch (failure) {
    logDispatch(`${action}_FAILED`);
    throw failure;
  }
}
