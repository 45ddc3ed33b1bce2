import type { CourseStepType } from 'core/records/learning';
import { useLearningCollections, type HostCourse } from 'modules/learning/learning-content';

/** What one does with a step. */
export const STEP_ACTIONS: Record<CourseStepType, string> = { article: 'Read', video: 'Watch', call: 'Schedule' };

/** Leads to the collection behind a step, or to the learning center when there is none. */
export function useStepAddress() {
  const { data = [] } = useLearningCollections();
  return ({ step }: HostCourse['steps'][number], query = '') => {
    const collection = data.find(({ id }) => id === step?.uid);
    return collection ? `/learning-center/${collection.category}/${collection.id}/${query}` : '/learning-center/';
  };
}
