import { fetchHasPassed } from 'core/api/onboarding-quiz';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { hostSettings } from 'core/settings/hosts';
import { useAccount } from 'modules/auth/use-account';
import { PARTNER_QUIZ } from 'modules/learning/host-quizzes';

const passedQuiz = question(fetchHasPassed);

/** Whether a host who is to offer tours on partner platforms has yet to pass the quiz for them. */
export function useIsQuizDue() {
  const id = useAccount().account?.id ?? '';
  const isAsked = hostSettings.partnerQuizHosts.split(' ').includes(id);
  const { status, data: hasPassed } = useLoad(passedQuiz(id, PARTNER_QUIZ.uuid), { enabled: isAsked });
  return status !== LOADING_STATUS.LOADING && !hasPassed; // also when nobody could tell
}
