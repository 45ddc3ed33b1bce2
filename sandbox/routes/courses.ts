/*
 * Keeps the progress of hosts in their courses, in memory and apart for each world. Creating and
 * updating share `keep`, which replaces the whole record, and `onlyHost` stands before the routes.
 */
import { Hono, type Context } from 'hono';
import type { HostCourseProgress } from 'core/records/learning';
import { onlyHost } from '../accounts/only-host';
import { badRequest, notFound } from '../answers';
import { worldState } from '../world';

/** How far each host is in each course. */
const progress = worldState(() => new Map<string, HostCourseProgress>());
const PATH = '/api/v1/portfolio/host/:hostId/course';

/**
 * The host comes from the path and the course from the body. Together they form the key that the
 * reading route builds again, so both must change together.
 */
async function keep(c: Context) {
  const record = await c.req.json<HostCourseProgress>();
  if (!record.courseId || !record.status?.type) return badRequest(c, 'This is no course');
  progress(c).set(`${c.req.param('hostId')} ${record.courseId}`, record);
  return c.json({ hostCourse: record });
}

/** What hosts have learned so far. */
export const courseRoutes = new Hono()
  .use(`${PATH}/*`, onlyHost)
  .get(`${PATH}/:courseId`, (c) => {
    const { hostId, courseId } = c.req.param();
    const record = progress(c).get(`${hostId} ${courseId}`);
    return record ? c.json(record) : notFound(c, 'This course was never begun');
  })
  .post(PATH, keep)
  .put(`${PATH}/:courseId`, keep);
