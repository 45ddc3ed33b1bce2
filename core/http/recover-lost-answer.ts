/**
 * What a change answers. One that failed may have been made all the same, and only its answer got lost: then `find` has the
 * record as it is now, or nothing where the change isn't in it.
 */
export async function recoverLostAnswer<Answer>(
  request: Promise<Answer>,
  find: () => Promise<Answer | false | null | undefined>,
) {
  try {
    return await request;
  } catch (failure) {
    const found = await find().catch(() => undefined);
    if (!found) throw failure;
    return found;
  }
}
