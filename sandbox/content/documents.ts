/*
 * Wraps data in the envelope that all kinds of documents share, with the same two publication
 * dates for each, and then links those that are translations of one another.
 */
import type { ContentDocument } from 'core/records/content';
import { idOf } from '../market/ids';

export const PUBLISHED = { first: '2026-03-02T09:12:00+0000', last: '2026-11-16T14:30:00+0000' };
const LOCALES: Readonly<Record<string, string>> = { en: 'en-us', de: 'de-de' };

export const pictureAddress = (id: string) => `/cloudinary/image/upload/${id}`;

/**
 * `language` must be a key of `LOCALES`. It is part of the id, so translations share a uid but not
 * the text their ids are made from.
 */
export const documentOf = (type: string, uid: string, data: object, language = 'en'): ContentDocument => ({
  id: idOf(`${type} ${uid} ${language}`),
  uid,
  type,
  lang: LOCALES[language]!,
  data: data as Record<string, unknown>,
  alternate_languages: [],
  first_publication_date: PUBLISHED.first,
  last_publication_date: PUBLISHED.last,
});

/** Tells each document of its translations. */
export function withTranslations(documents: readonly ContentDocument[]) {
  for (const document of documents) {
    // Type and uid alone make a translation, so a uid may occur once per type and language. The
    // documents are changed in place, and the links hold four fields rather than whole documents,
    // which would refer to each other in circles.
    document.alternate_languages = documents
      .filter((other) => other !== document && other.type === document.type && other.uid === document.uid)
      .map(({ id, uid, type, lang }) => ({ id, uid, type, lang }));
  }
  return documents;
}
