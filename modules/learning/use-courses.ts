import deepEqual from 'fast-deep-equal';
import { createHostCourseProgress, fetchHostCourseProgress, updateHostCourseProgress } from 'core/api/courses';
import { recoverLostAnswer } from 'core/http/recover-lost-answer';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { HostCourseProgress } from 'core/records/learning';
import { useAccount } from 'modules/auth/use-account';
import { begun, COURSE_STATUS, isBegun, withStepDone, type CourseOfHost } from './course-progress';
import { fetchHostCourses, type HostCourse } from './learning-content';

const progressInCourse = question(fetchHostCourseProgress);
const coursesOfHost = question(async (hostId: string): Promise<CourseOfHost[]> => {
  const courses = await fetchHostCourses();
  return Promise.all(
    courses.map(async (course) => ({ ...course, progress: await fetchHostCourseProgress(hostId, course.uuid) })),
  );
});

/**
 * Changes how far a host is in a course. The backend replaces the whole record, so it is made from what stands there now: the
 * host may have gone on in another window, or this very change may have been made and only its answer got lost. One that
 * failed leaves everything as it was.
 */
async function changeProgress(
  hostId: string,
  courseId: string,
  change: (now: HostCourseProgress | null) => HostCourseProgress | null,
  send = updateHostCourseProgress,
) {
  const read = () => fetchHostCourseProgress(hostId, courseId);
  const isMade = (progress: HostCourseProgress | null) => deepEqual(change(progress), progress);
  const now = await read();
  const findMade = async () => {
    const later = await read();
    return isMade(later) && later;
  };
  const progress = isMade(now) ? now : await recoverLostAnswer(send(hostId, change(now)!), findMade);
  progressInCourse(hostId, courseId).hold(progress);
  const all = coursesOfHost(hostId);
  if (all.entry.data) all.hold(all.entry.data.map((course) => (course.uuid === courseId ? { ...course, progress } : course)));
}

/** All courses with how far the host is in each. */
export function useCourses() {
  const hostId = useAccount().account?.id ?? '';
  return {
    ...useLoad(coursesOfHost(hostId), { enabled: !!hostId }),
    /** What was begun elsewhere meanwhile goes on. */
    start: (course: HostCourse) =>
      changeProgress(hostId, course.uuid, (now) => (isBegun(now) ? now : begun(course)), createHostCourseProgress),
  };
}

/** How far the host is in one course; null before it was begun. */
export function useCourseProgress(courseId: string) {
  const hostId = useAccount().account?.id ?? '';
  const update = (change: (now: HostCourseProgress) => HostCourseProgress) =>
    changeProgress(hostId, courseId, (now) => now && change(now));
  return {
    ...useLoad(progressInCourse(hostId, courseId), { enabled: !!hostId && !!courseId }),
    completeStep: (stepId: string) => update((now) => withStepDone(now, stepId)),
    finish: (quizResults: HostCourseProgress['quizResults']) =>
      update((now) => ({ ...now, quizResults, status: { type: COURSE_STATUS.COMPLETED } })),
  };
}
