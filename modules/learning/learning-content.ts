/*
 * Reads collections, articles and courses from the content service and turns its documents into
 * the records that the learning pages use. The fetchers query the repository, the to… functions
 * reshape what comes back, and the use… hooks at the end wrap the fetchers for components. Steps
 * of a course and collections are tied together by ids that both sides derive from the same
 * document id.
 */
import { fillGaps } from 'core/api/fill-gaps';
import { readCookie } from 'core/browser/cookies';
import { toArticleSlices } from 'core/content/article-slices';
import { articles as repository, PREVIEW_COOKIE } from 'core/content/cms-service';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { ContentDocument } from 'core/records/content';
import type { HostCourseData, LearningArticleData, LearningCollectionData } from 'core/records/learning';
import { nameToUuid } from 'core/text/name-uuid';

/**
 * One page of at most 100 documents; the queries here don't ask for a second.
 */
const ALL = { pageSize: 100 };
/** Editors read what they are about to publish. */
export const isPreviewing = () => !!readCookie(PREVIEW_COOKIE);
/**
 * A function and not a constant, so that the cookie is read anew at each request and a preview
 * begun later is noticed.
 */
const withPreview = () => ({ ...ALL, lang: 'en-us', ref: readCookie(PREVIEW_COOKIE) });

/** A study unit, by the last part of its address. */
export interface LearningCollection extends LearningCollectionData {
  /**
   * The uid of the document, whereas stepId comes from its internal id.
   */
  id: string;
  /** By which a course knows it as one of its steps. */
  stepId: string;
}

/**
 * The two ids come after the spread, so fields of the same name in the data can't replace them.
 */
const toCollection = ({ id, uid, data }: ContentDocument<LearningCollectionData>): LearningCollection => ({
  ...fillGaps<LearningCollectionData>(data, { category: '', title: '', articles: [] }),
  id: uid,
  stepId: nameToUuid(id),
});

async function fetchLearningCollections() {
  const options = { ...ALL, orderings: '[my.collection.order]' };
  const { results } = await repository.query<LearningCollectionData>([['document.type', 'collection']], options);
  return results.map(toCollection);
}

async function fetchLearningCollection(uid: string) {
  const document = await repository.firstByUid<LearningCollectionData>('collection', uid, withPreview());
  return document ? toCollection(document) : null;
}

export interface LearningArticle {
  id: string;
  /** Of its document, for editors and reports. */
  prismicId: string;
  title: string;
  step?: number;
  slices: ReturnType<typeof toArticleSlices>;
}

export const toLearningArticle = ({ id, uid, data }: ContentDocument<LearningArticleData>): LearningArticle => ({
  id: uid,
  prismicId: id,
  title: data.article_title?.[0]?.text ?? '',
  step: data.step,
  slices: toArticleSlices(data.body),
});

/** In the order of the ids, which is the order of reading. */
async function fetchLearningArticles(ids: readonly string[]) {
  // Without ids there is nothing to look for, so no query is made.
  if (ids.length === 0) return [];
  const { results } = await repository.query<LearningArticleData>([['document.id', ids]], withPreview());
  // The answer is put into the order of the ids: asked for b, a and given a, b, it returns b, a.
  // An id without a document is left out.
  return ids.flatMap((id) => results.filter((document) => document.id === id)).map(toLearningArticle);
}

export interface HostCourse extends HostCourseData {
  uid: string;
  /** By which the backend keeps how far a host is. */
  uuid: string;
  steps: (NonNullable<HostCourseData['steps']>[number] & { uuid: string })[];
}

/**
 * A step that names no document gets its id from the course and its position, such as
 * nameToUuid('tour2') for the third step of 'tour'. Moving such a step changes its id.
 */
const toCourse = ({ uid, data }: ContentDocument<HostCourseData>): HostCourse => ({
  ...data,
  uid,
  uuid: nameToUuid(uid),
  steps: (data.steps ?? []).map((step, at) => ({ ...step, uuid: nameToUuid(step.step?.id ?? `${uid}${at}`) })),
});

export async function fetchHostCourses() {
  const { results } = await repository.query<HostCourseData>([['document.type', 'course']], ALL);
  return results.map(toCourse);
}

async function fetchHostCourse(uid: string) {
  const document = await repository.firstByUid<HostCourseData>('course', uid, withPreview());
  return document ? toCourse(document) : null;
}

const ONCE = { staleTime: Infinity };
const hostCourse = question(fetchHostCourse);
const learningCollections = question(fetchLearningCollections);
const learningCollection = question(fetchLearningCollection);
const learningArticles = question(fetchLearningArticles);

export const useHostCourse = (uid: string) => useLoad(hostCourse(uid), ONCE);
export const useLearningCollections = () => useLoad(learningCollections(), ONCE);
export const useLearningCollection = (uid: string) => useLoad(learningCollection(uid), ONCE);
export const useLearningArticles = (ids: readonly string[]) => useLoad(learningArticles(ids), ONCE);
