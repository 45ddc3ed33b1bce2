/** What the phone answers to a question; rejects with what went wrong. */
export const askPhone = <Answer>(question: PhoneQuestion<Answer>) =>
  new Promise<Answer>((resolve, reject) => question(resolve, reject));
