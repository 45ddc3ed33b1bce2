export const useIsQuizDue = () => false;
