import { Hono } from 'hono';
import { badRequest } from '../answers';

/** What people think of the program; nobody here reads it. */
export const feedbackRoutes = new Hono().post('/api/v1/feedback', async (c) => {
  const { reason, comment } = (await c.req.json().catch(() => ({}))) as Record<string, unknown>;
  return reason && comment ? c.json({}) : badRequest(c, 'Feedback needs a reason and a comment');
});
