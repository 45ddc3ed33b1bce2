import { Translator } from './translator';

/** What names the thing that follows: "Total:". In French a space that never breaks stands before the colon. */
export const withColon = (name: string) => name + (Translator.getLanguageCode() === 'fr' ? '\u00a0:' : ':');
