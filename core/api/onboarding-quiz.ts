/*
 * Saves a host's result for an onboarding quiz and tells whether they passed, both through one
 * address made of the two ids; an answer that lacks any level down to `passed` counts as not
 * passed.
 */
import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { HostQuizResult } from 'core/records/quiz';

const resultsOf = (hostId: string, quizId: string) =>
  apiClient(address`/api/v1/portfolio/host/${hostId}/onboarding-quiz/Results/${quizId}`);

export const sendQuizResult = (hostId: string, quizId: string, result: HostQuizResult) => resultsOf(hostId, quizId).post(result);

/** Whether the host has passed a quiz. */
export const fetchHasPassed = async (hostId: string, quizId: string) =>
  !!(await resultsOf(hostId, quizId).get<{ data?: HostQuizResult | null }>()).data?.quizResults?.overallResult?.passed;
