/** Who has waited for so many milliseconds gets to know that it failed, and can try again. */
const PATIENCE = 20_000;

/** For reads. Only the wait for an answer has an end: one that has begun may be as slow as its line. */
export async function fetchInTime(url: string, request?: RequestInit) {
  const patience = new AbortController();
  const end = setTimeout(() => patience.abort(new Error('There was no answer')), PATIENCE);
  try {
    return await fetch(url, { ...request, signal: patience.signal });
  } finally {
    clearTimeout(end);
  }
}
