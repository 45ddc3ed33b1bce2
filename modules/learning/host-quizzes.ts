/*
 * Holds the host quizzes as plain data: their texts, their links to reading matter, and their
 * questions with the right answer marked. Each question is built by ask(), which takes the right
 * option first and puts it at a given place among the wrong ones. HostQuizPage picks a quiz from
 * HOST_QUIZZES by its id, and getQuizResult compares the chosen texts with the answers kept here.
 * The order of questions and the exact wording of options therefore carry meaning, not just looks.
 */
import { hostSettings } from 'core/settings/hosts';

/**
 * Answers are matched by their full text and not by position, so two options of one question must
 * not read the same.
 */
export interface QuizQuestion {
  question: string;
  /**
   * In the order ask() gives them, with the right one already in its place.
   */
  options: readonly string[];
  /** One of the options. */
  answer: string;
}

/**
 * One quiz with all its texts. The id picks it from the address, while uuid, name and version
 * travel with the result.
 */
export interface HostQuiz {
  /** By which the backend keeps results. */
  uuid: string;
  /**
   * Goes out with each result as quizVersion, so a result can be told apart from one given to
   * another set of questions.
   */
  version: number;
  /** In addresses. */
  id: string;
  /**
   * Goes out with the result as quizName, so a new wording here changes what is sent too.
   */
  name: string;
  title: string;
  description: string;
  successMessage: string;
  /** Where one learns what is asked. */
  educationalContent: readonly { name: string; url: string }[];
  /**
   * The position counts: answers are kept by question number from 1, so the question at index 0 is
   * judged by answers[1].
   */
  questions: readonly QuizQuestion[];
}

/** The right option stands first here, and in its own place on the page. */
function ask(question: string, place: number, answer: string, ...others: readonly string[]): QuizQuestion {
  // Places count from 1 and toSpliced from 0, hence the minus one. With place 2 and the wrong
  // options X, Y and Z, the answer goes in at index 1 and gives X, answer, Y, Z. Place 4 puts it
  // last, behind all three. The same string serves as answer and as option, so the two can't drift
  // apart when a text is edited.
  return { question, answer, options: others.toSpliced(place - 1, 0, answer) };
}

/**
 * The number after each question is the place of the right option. It varies from question to
 * question, so that the right one can't be guessed from where it stands.
 */
export const PARTNER_QUIZ: HostQuiz = {
  uuid: hostSettings.quizzes.partner,
  version: 1,
  id: 'quiz-viator-tripadvisor',
  name: 'Viator/Tripadvisor Partnership Quiz for Hosts',
  title: 'Viator/Tripadvisor Partnership Quiz for Hosts',
  description: 'This quiz will test your knowledge and readiness to offer experiences through Viator/Tripadvisor.',
  successMessage: 'You have all the knowledge you need to shine while hosting experiences on Viator & Tripadvisor!',
  educationalContent: [
    { name: 'How partnerships and partner bookings work', url: '/learning-center/partner/general/' },
    {
      name: 'How to deliver the best experiences for Viator/Tripadvisor guests',
      url: '/learning-center/partner/viator-tripadvisor/',
    },
  ],
  questions: [
    ask(
      'Who are the main bookers on Viator?',
      2,
      'Travelers from the United States and other English-speaking countries',
      'Locals who look for something to do at the weekend',
      'Companies that plan trips for their staff',
      'Other hosts',
    ),
    ask(
      'What do guests from partner platforms receive once they have booked?',
      3,
      'A voucher with the meeting point, the time and how to reach you',
      'Nothing until the day of the experience',
      'Your home address',
      'An invoice that they have to pay to you',
    ),
    ask(
      'Which details do partner guests always give when they book?',
      1,
      'The name of the lead traveler and a phone number',
      'Their hotel and room number',
      'A copy of their passport',
      'The names and ages of everybody who comes along',
    ),
    ask(
      'How do Viator and Tripadvisor work together?',
      4,
      'Experiences on Viator are shown on Tripadvisor too, and can be booked from both',
      'They compete: guests see you on one of them only',
      'Tripadvisor shows restaurants, Viator shows hotels',
      'Reviews on one of them are deleted on the other',
    ),
    ask(
      'How may you contact guests who booked through a partner?',
      2,
      'By phone or text message, as there is no chat with them',
      'In the Tavendi chat only',
      'You may not: they contact you',
      'By leaving a review on their profile',
    ),
    ask(
      'Until when can partner guests cancel for free?',
      3,
      'Until 24 hours before the experience starts',
      'Never',
      'Until a week before the experience starts',
      'At any time, even afterwards',
    ),
    ask(
      'What do partner guests appreciate most?',
      1,
      'A punctual, well-prepared host who makes the experience personal',
      'A large group to get lost in',
      'As many sights as possible in the shortest time',
      'A host who follows a script word for word',
    ),
    ask(
      'How do you earn more bookings through partners?',
      4,
      'Keep your agenda up to date, avoid cancellations and ask for reviews',
      'Lower your price each week',
      'Ask guests to book with you directly next time',
      'Accept every booking and cancel later if needed',
    ),
  ],
};

/**
 * Its id contains an ampersand, so HostQuizPage encodes the id whenever it builds an address from
 * it.
 */
const HEALTH_QUIZ: HostQuiz = {
  uuid: hostSettings.quizzes.healthAndSafety,
  version: 1,
  id: 'quiz-health-&-safety',
  name: 'Quiz Health and Safety',
  title: 'Hosting Health & Safety Quiz',
  description: 'This quiz will test your knowledge of hosting safe experiences in the context of the Corona virus pandemic.',
  successMessage: 'You have all the knowledge you need to host safe experiences!',
  educationalContent: [{ name: 'Health & safety hosting guidelines', url: '/learning-center/host-tools/health-and-safety/' }],
  questions: [
    ask(
      'What do you discuss with your guests before the experience?',
      2,
      'How everybody feels, and which local rules apply',
      'Nothing: it would only worry them',
      'Who pays if somebody falls ill',
      'Where they have been in the last five years',
    ),
    ask(
      'How do you greet your guests?',
      3,
      'With a smile and a wave, from a distance',
      'With a handshake',
      'With three kisses, as is the custom',
      'Not at all',
    ),
    ask(
      'Which protective equipment do you carry?',
      1,
      'Face masks and hand sanitizer, also for your guests',
      'Gloves for yourself',
      'None, guests bring their own',
      'A thermometer to test passers-by',
    ),
    ask(
      'How do you adapt a sightseeing tour?',
      4,
      'Quiet streets and open air in place of crowded places and public transport',
      'The same route at twice the speed',
      'All sights from the inside, where it is warm',
      'By joining other groups',
    ),
    ask(
      'How do you adapt tastings?',
      2,
      'Everybody gets a portion and cutlery of their own',
      'Everybody tastes from the same plate, but quickly',
      'You leave out the tastings and tell nobody',
      'Guests serve each other',
    ),
  ],
};

/**
 * The page takes the first quiz whose id fits, so ids must differ. A quiz added here can be opened
 * by its address, and is also run through the test of quiz results, which wants four different
 * options for each question.
 */
export const HOST_QUIZZES: readonly HostQuiz[] = [PARTNER_QUIZ, HEALTH_QUIZ];
