/*
 * Turns a few facts about a host into the notices to show, in a fixed order: recommendations, tour
 * maintenance, quiz. An entry whose condition fails becomes false and is filtered out at the end,
 * while the maintenance entry has no condition and so keeps the list from being empty.
 */
import { hostSettings } from 'core/settings/hosts';
import { PARTNER_QUIZ } from 'modules/learning/host-quizzes';

export interface Notice {
  text: string;
  linkText: string;
  link: string;
  /**
   * Set for the survey, whose address comes from the settings; the other links are paths within
   * the site.
   */
  isExternal?: boolean;
  /** By which presses are reported. */
  name: string;
}

interface Facts {
  nrOfRecommendations: number;
  hasExperiences: boolean;
  isQuizDue: boolean;
}

/** What hosts should know today. Something is always there. */
export function getNotices({ nrOfRecommendations: count, hasExperiences, isQuizDue }: Facts) {
  // Conditions must yield false itself, since the filter below drops nothing else. That is why the
  // count is compared: with a bare count, a 0 would stay in the list.
  const notices: (Notice | false)[] = [
    count > 0 && {
      name: 'Host Recommendations',
      link: '/host/experiences/',
      ...(hasExperiences
        ? {
            text: `There ${count === 1 ? 'is' : 'are'} ${count} new ${count === 1 ? 'experience' : 'experiences'} you can join waiting for you!`,
            linkText: 'See what’s new',
          }
        : {
            text: 'Start getting bookings by joining these experiences',
            linkText: 'See what experiences you can join',
          }),
    },
    {
      name: 'Tour maintenance',
      text: 'Do you want to report changes or issues for a Tavendi Originals tour?',
      linkText: 'Submit your feedback here',
      link: hostSettings.tourMaintenanceSurvey,
      isExternal: true,
    },
    isQuizDue && {
      name: 'TA/Viator quiz',
      text: 'Ready to offer online experiences on partner platforms?',
      linkText: 'Test your knowledge with a quiz',
      link: `/host-onboarding-quiz/${PARTNER_QUIZ.id}/start/`,
    },
  ];
  return notices.filter((notice) => notice !== false);
}
