/*
 * Keeps one result for each pair of host and quiz and gives it back on request. A new result
 * replaces the one before.
 */
import { Hono } from 'hono';
import type { HostQuizResult } from 'core/records/quiz';
import { onlyHost } from '../accounts/only-host';
import { badRequest, notFound } from '../answers';
import { worldState } from '../world';

/** The last result of each host in each quiz. */
const results = worldState(() => new Map<string, HostQuizResult>());
/**
 * The guard and both handlers share this path, so neither handler can be reached without
 * `onlyHost`.
 */
const PATH = '/api/v1/portfolio/host/:hostId/onboarding-quiz/Results/:quizId';

/** What hosts know. */
export const quizRoutes = new Hono()
  .use(PATH, onlyHost)
  .get(PATH, (c) => {
    const { hostId, quizId } = c.req.param();
    const data = results(c).get(`${hostId} ${quizId}`);
    return data ? c.json({ data }) : notFound(c, 'This quiz was never taken');
  })
  .post(PATH, async (c) => {
    const { hostId, quizId } = c.req.param();
    const result = await c.req.json<HostQuizResult>();
    // Only `passed` is checked, and it may be false: a failed quiz is a result too. The rest is
    // kept as sent.
    if (typeof result.quizResults?.overallResult?.passed !== 'boolean') return badRequest(c, 'This is no result');
    results(c).set(`${hostId} ${quizId}`, result);
    return c.json({});
  });
