import type { CourseStatus, HostCourseProgress } from 'core/records/learning';
import type { HostCourse } from './learning-content';

export const COURSE_STATUS = {
  PRISTINE: 'Pristine',
  IN_PROGRESS: 'InProgress',
  COMPLETED: 'Completed',
} as const satisfies Record<string, CourseStatus>;

/** A course with how far the host is in it; null before it was begun. */
export interface CourseOfHost extends HostCourse {
  progress: HostCourseProgress | null;
}

const ORDER = [COURSE_STATUS.IN_PROGRESS, COURSE_STATUS.PRISTINE, COURSE_STATUS.COMPLETED];

/** Whether there is anything that beginning a course anew would erase. */
export const isBegun = (progress: HostCourseProgress | null) => !!progress && progress.status.type !== COURSE_STATUS.PRISTINE;

export const statusOf = ({ progress }: CourseOfHost): CourseStatus => progress?.status.type ?? COURSE_STATUS.PRISTINE;
/** What was begun comes first. */
export const byStatus = (one: CourseOfHost, other: CourseOfHost) => ORDER.indexOf(statusOf(one)) - ORDER.indexOf(statusOf(other));

export const isStepDone = ({ progress }: Pick<CourseOfHost, 'progress'>, stepId: string) =>
  progress?.steps.some(({ id, status }) => id === stepId && status.type === COURSE_STATUS.COMPLETED) ?? false;
export const countDone = (course: CourseOfHost) => course.steps.filter(({ uuid }) => isStepDone(course, uuid)).length;
export const isReadyForTest = (course: CourseOfHost) => course.steps.length > 0 && countDone(course) === course.steps.length;

/** A course that has just been begun. */
export const begun = ({ uuid, name, tier, steps }: HostCourse): HostCourseProgress => ({
  courseId: uuid,
  name,
  tier,
  status: { type: COURSE_STATUS.IN_PROGRESS },
  steps: steps.map((step) => ({
    id: step.uuid,
    status: { type: COURSE_STATUS.PRISTINE },
    name: step.title,
    category: step.type,
  })),
});

export const withStepDone = (progress: HostCourseProgress, stepId: string): HostCourseProgress => ({
  ...progress,
  steps: progress.steps.map((step) => (step.id === stepId ? { ...step, status: { type: COURSE_STATUS.COMPLETED } } : step)),
});
