import { readCookie } from 'core/browser/cookies';
import { withQueryValues } from 'core/http/address';
import { fetchInTime } from 'core/http/fetch-in-time';
import { parseUrl } from 'core/http/parse-url';
import type { ContentAnswer, ContentDocument, TextBlock } from 'core/records/content';

/** What has to be equal ("document.type", "my.<type>.uid" …), to one value or to any of several. */
export type Predicate = readonly [path: string, value: string | readonly string[]];

const written = ([path, value]: Predicate) => `[${typeof value === 'string' ? 'at' : 'in'}(${path}, ${JSON.stringify(value)})]`;

interface Options {
  orderings?: string;
  lang?: string;
  /** The state of the documents to read. */
  ref?: string;
  page?: number;
  pageSize?: number;
}

/** The same service answers editors under one name, and readers under another. */
const homeOf = (address: string) => new URL(address).origin.replace('.cdn.', '.');

const TEXT_BLOCK = /^(paragraph|preformatted|heading[1-6]|(o-)?list-item|image|embed)$/;
const isTextBlock = (value: unknown): value is TextBlock => TEXT_BLOCK.test((value as Partial<TextBlock> | null)?.type ?? '');

/** Fields that an editor left empty come as null, or not at all: here they are missing, and a block of text has no words. */
const withoutGaps = (_name: string, value: unknown) =>
  isTextBlock(value) ? { ...value, text: value.text ?? '', spans: value.spans ?? [] } : (value ?? undefined);

/** For how many milliseconds readers may see the state before the last one. */
const KEPT = 10_000;

/** One repository of the content service. `endpoint` ends in "/api/v2". */
export function openRepository(endpoint: string, accessToken = '') {
  async function read<Answer>(path: string, values: Parameters<typeof withQueryValues>[1] = {}): Promise<Answer> {
    const answer = await fetchInTime(withQueryValues(endpoint + path, { access_token: accessToken, ...values }));
    if (!answer.ok) throw Object.assign(new Error(`The content service answered ${answer.status}`), { status: answer.status });
    return JSON.parse(await answer.text(), withoutGaps) as Answer;
  }

  let published: Promise<string | undefined> | undefined;
  const forget = () => void (published = undefined);
  /** Reads that follow each other closely ask once. */
  function readPublished() {
    if (published) return published;
    published = read<{ refs: { ref: string; isMasterRef: boolean }[] }>('').then(
      ({ refs }) => refs.find(({ isMasterRef }) => isMasterRef)?.ref,
    );
    published.then(() => setTimeout(forget, KEPT), forget);
    return published;
  }

  /** Without a reference: what an editor previews, the running experiment, else what is published. */
  async function query<Data>(predicates: readonly Predicate[], { ref, ...options }: Options = {}) {
    const state = ref ?? readCookie('io.prismic.preview') ?? readCookie('io.prismic.experiment') ?? (await readPublished());
    const q = `[${predicates.map(written).join('')}]`;
    const { results = [] } = await read<Partial<ContentAnswer<Data>>>('/documents/search', { ref: state, q, ...options });
    return { results: results.map((document) => ({ ...document, data: document.data ?? ({} as Data) })) };
  }

  async function firstByUid<Data>(type: string, uid: string, options?: Options): Promise<ContentDocument<Data> | undefined> {
    const { results } = await query<Data>([[`my.${type}.uid`, uid]], { ...options, page: 1, pageSize: 1 });
    return results[0];
  }

  /** An editor's token is an address that names what is previewed. Only the service itself is asked. */
  const knows = (token: string) => !!parseUrl(token) && homeOf(token) === homeOf(endpoint);

  /** Where the document that an editor previews is shown. */
  async function previewPath(token: string, resolve: (document: ContentDocument) => string, otherwise: string) {
    if (!knows(token)) return otherwise;
    const answer = await fetchInTime(token);
    if (!answer.ok) throw new Error(`The content service refused a preview with ${answer.status}`);
    const { mainDocument } = (await answer.json()) as { mainDocument?: string };
    if (!mainDocument) return otherwise;
    const { results } = await query<ContentDocument['data']>([['document.id', mainDocument]], { ref: token, lang: '*' });
    return results[0] ? resolve(results[0]) : otherwise;
  }

  return { query, firstByUid, previewPath, knows };
}
