/** Who has waited for this many seconds gets to know that it failed, and can try again. */
const PATIENCE = 20;

/** For reads. Only the wait for an answer has an end: one that has begun may be as slow as its line. */
export async function fetchInTime(url: string, request?: RequestInit) {
  const patience = new AbortController();
  let waited = 0;
  // Second by second, as what a phone sleeps through doesn't count.
  const waiting = setInterval(() => {
    waited += 1;
    if (waited === PATIENCE) patience.abort(new Error('There was no answer'));
  }, 1000);
  try {
    return await fetch(url, { ...request, signal: patience.signal });
  } finally {
    clearInterval(waiting);
  }
}
