/*
 * Keeps a host's progress through a course in the backend. Reading gives null where there is no
 * progress, while creating and updating give back a whole record either way, so their callers can
 * go on with the result.
 */
import { address } from 'core/http/address';
import { apiClient, isMissing } from 'core/http/api-client';
import type { HostCourseProgress } from 'core/records/learning';

const progressOf = (hostId: string, courseId: string) => apiClient(address`/api/v1/portfolio/host/${hostId}/course/${courseId}`);

/** Null for a course that the host has never begun. */
export async function fetchHostCourseProgress(hostId: string, courseId: string): Promise<HostCourseProgress | null> {
  try {
    const progress = await progressOf(hostId, courseId).get<HostCourseProgress | undefined>();
    // An answer without a `courseId` counts as no progress; one without steps gets an empty list.
    return progress?.courseId ? { ...progress, steps: progress.steps ?? [] } : null;
  } catch (failure) {
    // Other failures are thrown on, so that a lost connection doesn't pass for a course never
    // begun.
    if (isMissing(failure)) return null;
    throw failure;
  }
}

/** Not every answer tells what is stored: then it is what was sent. */
interface CourseReply {
  hostCourse?: HostCourseProgress | null;
}

export const createHostCourseProgress = async (hostId: string, progress: HostCourseProgress) =>
  (await apiClient(address`/api/v1/portfolio/host/${hostId}/course`).post<CourseReply>(progress)).hostCourse ?? progress;

export const updateHostCourseProgress = async (hostId: string, progress: HostCourseProgress) =>
  (await progressOf(hostId, progress.courseId).put<CourseReply>(progress)).hostCourse ?? progress;
