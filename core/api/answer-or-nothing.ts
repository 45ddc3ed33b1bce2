/** What a request answers, or nothing when it failed: the console then tells why. */
export const answerOrNothing = <Answer>(request: Promise<Answer>, name: string): Promise<Answer | undefined> =>
  request.catch((failure: unknown) => {
    console.error(name, failure);
    return undefined;
  });
