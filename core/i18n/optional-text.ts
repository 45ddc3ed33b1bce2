import { Translator } from './translator';

/** The text of a key that is made from data: no table is missing anything when it doesn't have it. */
export const optionalText = (key: string, otherwise: string) =>
  Translator.singleton.translations[key] ? Translator.translateText(key) : otherwise;
