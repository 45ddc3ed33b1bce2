/** The interface languages. Addresses carry every one of them but English as their first segment. */
export const SUPPORTED_LANGUAGES = ['en', 'nl', 'de', 'fr', 'es', 'it'] as const;
export type Language = (typeof SUPPORTED_LANGUAGES)[number];

export const isSupported = (code: unknown): code is Language => SUPPORTED_LANGUAGES.includes(code as Language);

/** The interface language for any language tag. */
export function toSupportedLanguage(tag: string): Language {
  const code = tag.slice(0, 2);
  return isSupported(code) ? code : 'en';
}
