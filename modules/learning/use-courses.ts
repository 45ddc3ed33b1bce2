import { createHostCourseProgress, fetchHostCourseProgress, updateHostCourseProgress } from 'core/api/courses';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { HostCourseProgress } from 'core/records/learning';
import { useAccount } from 'modules/auth/use-account';
import { begun, COURSE_STATUS, withStepDone, type CourseOfHost } from './course-progress';
import { fetchHostCourses } from './learning-content';

const coursesOfHost = question('courses', async (hostId: string): Promise<CourseOfHost[]> => {
  const courses = await fetchHostCourses();
  return Promise.all(
    courses.map(async (course) => ({ ...course, progress: await fetchHostCourseProgress(hostId, course.uuid) })),
  );
});

/** All courses with how far the host is in each. What the host does in one of them shows in all views. */
export function useCourses({ enabled = true } = {}) {
  const hostId = useAccount().account?.id ?? '';
  const load = useLoad(coursesOfHost(hostId), { staleTime: Infinity, enabled: enabled && !!hostId });

  /** Keeps what the backend answers. A change that failed leaves everything as it was. */
  const change = (course: CourseOfHost, send: () => Promise<HostCourseProgress>) =>
    coursesOfHost(hostId).change(async () => {
      const progress = await send();
      return (load.data ?? []).map((one) => (one.uuid === course.uuid ? { ...one, progress } : one));
    });
  return {
    ...load,
    start: (course: CourseOfHost) => change(course, () => createHostCourseProgress(hostId, begun(course))),
    completeStep: (course: CourseOfHost, stepId: string) =>
      change(course, () => updateHostCourseProgress(hostId, withStepDone(course.progress!, stepId))),
    finish: (course: CourseOfHost, quizResults: HostCourseProgress['quizResults']) =>
      change(course, () =>
        updateHostCourseProgress(hostId, { ...course.progress!, quizResults, status: { type: COURSE_STATUS.COMPLETED } }),
      ),
  };
}
