import { LOADING_STATUS } from 'core/constants/loading-status';
import { useQueryValues } from 'core/navigation/router';
import { isStepDone } from './course-progress';
import { useCourseProgress } from './use-courses';

/** What a collection is for the course from which it was opened. Without one, it is only read. */
export function useCourseStep(stepId: string) {
  const courseId = useQueryValues().get('course') ?? '';
  const { status, data: progress = null, retry, completeStep } = useCourseProgress(courseId);
  return {
    isPartOfCourse: !!progress,
    isMarkedAsRead: isStepDone({ progress }, stepId),
    /** Nobody can tell whether it is part of the course. */
    hasFailed: !progress && status === LOADING_STATUS.FAILED,
    retry,
    onMarkComplete: () => completeStep(stepId),
  };
}
