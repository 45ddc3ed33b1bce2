import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { HostQuizResult } from 'core/records/quiz';

const resultsOf = (hostId: string, quizId: string) =>
  apiClient(address`/api/v1/portfolio/host/${hostId}/onboarding-quiz/Results/${quizId}`);

export const sendQuizResult = (hostId: string, quizId: string, result: HostQuizResult) => resultsOf(hostId, quizId).post(result);

export const fetchQuizResult = (hostId: string, quizId: string) => resultsOf(hostId, quizId).get<{ data: HostQuizResult }>();
