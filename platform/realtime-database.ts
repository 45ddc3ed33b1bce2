import { serviceSettings } from 'core/settings/services';

/** The service speaks plain requests and event streams. Who may read and write what, its own rules have to say. */
function addressOf(node: string, query: Record<string, string> = {}) {
  const { url, token } = serviceSettings.realtimeDatabase;
  return `${url}/${node}.json?${new URLSearchParams({ ...query, ...(token && { auth: token }) })}`;
}

/** The service's digits, in the order in which it sorts them. */
const DIGITS = '-0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ_abcdefghijklmnopqrstuvwxyz';
const write = (number: number, length: number): string =>
  length === 0 ? '' : write(Math.floor(number / 64), length - 1) + DIGITS[number % 64];

interface Follower<Entry> {
  /** Told all entries, the oldest first, and again with each that is added. */
  onEntries: (entries: Entry[]) => void;
  /** The service refuses. A line that breaks is mended by itself. */
  onRefused: () => void;
}

export const realtimeDatabase = {
  /** For a new entry of a list. Keys grow with time. */
  newKey: () => write(Date.now(), 8) + [...crypto.getRandomValues(new Uint8Array(12))].map((byte) => DIGITS[byte % 64]).join(''),

  /** Stores an entry of a list, once however often it is sent. Rejects when it isn't stored. */
  async set(node: string, key: string, entry: object) {
    const answer = await fetch(addressOf(`${node}/${key}`), { method: 'PUT', body: JSON.stringify(entry) });
    if (!answer.ok) throw new Error(`The database answered with ${answer.status}`);
  },

  /** Follows the entries of a list whose field has a value, until the returned function is called. */
  follow<Entry>(node: string, [field, value]: readonly [string, string], { onEntries, onRefused }: Follower<Entry>) {
    const entries = new Map<string, Entry>();
    const source = new EventSource(addressOf(node, { orderBy: JSON.stringify(field), equalTo: JSON.stringify(value) }));
    source.addEventListener('put', ({ data: text }) => {
      const { path, data } = JSON.parse(text as string) as { path: string; data: Record<string, Entry> | Entry | null };
      const added = (path === '/' ? data : { [path.slice(1)]: data }) as Record<string, Entry | null> | null;
      for (const [key, entry] of Object.entries(added ?? {})) if (entry && !key.includes('/')) entries.set(key, entry);
      onEntries([...entries].sort(([a], [b]) => (a < b ? -1 : 1)).map(([, entry]) => entry));
    });
    source.addEventListener('error', () => source.readyState === EventSource.CLOSED && onRefused());
    return () => source.close();
  },
};
