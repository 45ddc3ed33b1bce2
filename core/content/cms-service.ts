import { readCookie } from 'core/browser/cookies';
import { Logger } from 'core/http/logger';
import { Translator } from 'core/i18n/translator';
import type { ContentAnswer, ContentDocument, TravelSafelyData } from 'core/records/content';
import type { InformationData } from 'core/records/information';
import type { LearningArticleData } from 'core/records/learning';
import { serviceSettings } from 'core/settings/services';
import { openRepository } from './repository';

export const articles = openRepository(serviceSettings.articlesContent, serviceSettings.articlesContentToken);

/** Holds the token of what an editor previews, until the browser closes. */
export const PREVIEW_COOKIE = 'Prismic-token';

const toCmsLocale = (language: string) => (language === 'en' ? 'en-us' : `${language}-${language}`);

/**
 * For a page, a failure is something else than a missing document: this hands on the answer of a read below, and rejects
 * where the service had none.
 */
export async function answerOrFailure<Answer>(reading: Promise<Answer | null>) {
  const answer = await reading;
  if (answer === null) throw new Error('The content service has no answer');
  return answer;
}

/** The document in the reader's language, else in English; nothing when there is neither, null when the service fails. */
async function readInLanguage<Data>(operation: string, type: string, uid: string, language: string) {
  const read = (code: string) =>
    articles.firstByUid<Data>(type, uid, { lang: toCmsLocale(code), ref: readCookie(PREVIEW_COOKIE) });
  try {
    return (await read(language)) ?? (language === 'en' ? undefined : await read('en'));
  } catch (failure) {
    Logger.error(`Error in ${operation} for ${uid} and ${language}`, String(failure));
    return null;
  }
}

export const getInformationPage = (uid: string, language: string) =>
  readInLanguage<InformationData>('getInformationPage', 'info_page', uid, language);

/** Articles that belong together. */
export const getCollection = (uid: string, language: string) => readInLanguage('getCollection', 'collection', uid, language);

export const getArticleByUid = <Data = ContentDocument['data']>(uid: string, language: string, type: string) =>
  readInLanguage<Data>('getArticleByUid', type, uid, language);

/** All documents of a category, as editors have ordered them; null when the service fails. It answers in its main language. */
async function readCategory<Data>(
  operation: string,
  category: string,
  language: string,
  type: string,
): Promise<ContentAnswer<Data> | null> {
  try {
    return await articles.query<Data>(
      [
        ['document.type', type],
        [`my.${type}.category`, category],
      ],
      { orderings: `[my.${type}.order, my.${type}.step]` },
    );
  } catch (failure) {
    Logger.error(`Error in ${operation} ${category} and ${language}`, String(failure));
    return null;
  }
}

export const getTravelSafelyArticles = (category: TravelSafelyData['category']) =>
  readCategory<TravelSafelyData>('ge getTravelSafelyArticles', category, Translator.getLanguageCode(), 'travel_safely');

/** `type`: one of the kinds of articles that hosts learn from. */
export const getLearningCenterArticles = (category: string, language: string, type: string) =>
  readCategory<LearningArticleData>('getLearningCenterArticles for', category, language, type);
