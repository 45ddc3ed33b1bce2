import { useLocation } from 'core/navigation/router';
import { isStepDone } from './course-progress';
import { useCourses } from './use-courses';

/** What a collection is for the course from which it was opened. Without one, it is only read. */
export function useCourseStep(stepId: string) {
  const courseId = new URLSearchParams(useLocation().search).get('course');
  const { data, completeStep } = useCourses({ enabled: !!courseId });
  const course = data?.find(({ uuid, progress }) => uuid === courseId && progress);
  return {
    isPartOfCourse: !!course,
    isMarkedAsRead: !!course && isStepDone(course, stepId),
    onMarkComplete: () => completeStep(course!, stepId),
  };
}
