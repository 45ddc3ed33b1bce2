import type { ContentSlice, RichText } from './content';

/** A study unit: articles in reading order. */
export interface LearningCollectionData {
  category: string;
  title: string;
  intro?: string;
  /** By its name in the learning center. */
  icon?: string;
  /** Of a partner's platform. */
  logo?: 'airbnb' | 'viator';
  order: number;
  /** Editors may leave a place empty. */
  articles: { article?: { id?: string } }[];
}

export interface LearningArticleData {
  article_title: RichText;
  step?: number;
  body: ContentSlice[];
}

export type CourseStepType = 'article' | 'video' | 'call';

/** Editors write the options into fields of their own: "option_1" and so on. */
export type CourseQuestion = { [Option in `option_${number}`]?: string } & {
  question: string;
  /** The number of the right option. */
  answer: string;
  explanation: string;
};

export interface HostCourseData {
  name: string;
  icon?: string;
  intro?: string;
  recommendation?: string;
  /** Of the tours that the course opens. */
  tier?: string;
  steps?: { title: string; type: CourseStepType; step?: { uid?: string; id?: string } }[];
  quiz_description?: string;
  quiz_success_message?: string;
  questions?: CourseQuestion[];
}

/** "Pristine" until it is begun. */
export type CourseStatus = 'Pristine' | 'InProgress' | 'Completed';

/** How far a host is in a course, as the backend keeps it. */
export interface HostCourseProgress {
  courseId: string;
  name: string;
  tier?: string;
  status: { type: CourseStatus };
  steps: { id: string; status: { type: CourseStatus }; name: string; category: CourseStepType }[];
  quizResults?: { id: string; question: string; answer: string; isCorrect: boolean }[];
}
