import type { Context } from 'hono';
import type { ContentAnswer, ContentDocument, LocationPageData, RichText } from 'core/records/content';
import { worldState } from '../world';
import { articleDocuments } from './articles';
import { learningDocuments } from './learning';
import { placeDocuments } from './places';
import { heading } from './rich-text';

const REPOSITORIES: Readonly<Record<string, () => readonly ContentDocument[]>> = {
  places: placeDocuments,
  vizavozezidoro: () => [...articleDocuments(), ...learningDocuments()],
};
export const REPOSITORY_NAMES = Object.keys(REPOSITORIES);

/** What editors have typed and not yet published: other titles, by document. */
const drafts = worldState(() => new Map<string, string>());
export const writeDraft = (c: Context, id: string, title: string) => void drafts(c).set(id, title);

/** Where a document keeps the heading that its page shows: of texts about a place, that of the first thing to do. */
const fieldsOf = ({ data }: ContentDocument) =>
  ((data as LocationPageData).topitems?.[0]?.value[0] ?? data) as Record<string, RichText | string | undefined>;
/** Names are plain texts, headings are rich ones. */
const nameOfTitle = (document: ContentDocument) =>
  ['article_title', 'name'].find((field) => field in fieldsOf(document)) ?? 'title';
export function titleOf(document: ContentDocument) {
  const title = fieldsOf(document)[nameOfTitle(document)];
  return (typeof title === 'string' ? title : title?.[0]?.text) ?? document.uid;
}

function drafted(document: ContentDocument, title: string | undefined) {
  if (!title) return document;
  const draft = structuredClone(document);
  const fields = fieldsOf(draft);
  const name = nameOfTitle(draft);
  Object.assign(fields, { [name]: typeof fields[name] === 'string' ? title : heading(title), meta_title: title });
  return draft;
}

/** The documents of a repository as readers know them, or with the drafts. */
export function documentsOf(c: Context, repository: string, preview = false) {
  const documents = REPOSITORIES[repository]?.() ?? [];
  return preview ? documents.map((document) => drafted(document, drafts(c).get(document.id))) : documents;
}

/** `at(path, "value")` or `in(path, ["one", "another"])` */
const PREDICATE = /(?:at|in)\(([\w.-]+),\s*("(?:[^"\\]|\\.)*"|\[[^\]]*\])\)/g;

/** "document.type", "my.travel_safely.uid", "my.travel_safely.category" */
function valueAt(document: ContentDocument, path: string): unknown {
  const [root, name = '', field = name] = path.split('.');
  if (root === 'document') return document[name as 'id' | 'type'];
  if (name !== document.type) return undefined;
  return field === 'uid' ? document.uid : document.data[field];
}

/** Finds documents by the service's own query language, of which only equality is spoken here. */
export function searchDocuments(documents: readonly ContentDocument[], query: URLSearchParams): ContentAnswer {
  const wanted = [...(query.get('q') ?? '').matchAll(PREDICATE)].map(
    ([, path, value]) => [path!, [JSON.parse(value!)].flat()] as const,
  );
  const language = query.get('lang') ?? 'en-us';
  const orders = query.get('orderings')?.match(/my\.[\w.-]+/g) ?? [];
  const pageSize = Number(query.get('pageSize')) || 20;
  const start = ((Number(query.get('page')) || 1) - 1) * pageSize;
  const found = documents
    .filter((document) => language === '*' || document.lang === language)
    .filter((document) => wanted.every(([path, values]) => values.includes(valueAt(document, path))))
    .sort((a, b) => orders.map((path) => Number(valueAt(a, path)) - Number(valueAt(b, path))).find(Boolean) ?? 0);
  return { results: found.slice(start, start + pageSize) };
}
