/** How a host did in a quiz, as the backend keeps it. */
export interface HostQuizResult {
  quizName: string;
  quizResults: {
    quizVersion: number;
    overallResult: { type: 'PassOrFailQuizResult'; passed: boolean };
    /** One per question: its right answer, and whether the host chose that. */
    itemResults: { answer: string; isCorrect: boolean }[];
  };
}
