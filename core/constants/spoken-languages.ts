/** A language that hosts and guests speak. */
export interface SpokenLanguage {
  /** As people know it, mostly in the language itself. */
  name: string;
  /** As the backend keeps it. */
  short: string;
}

const language = (name: string, short: string): SpokenLanguage => ({ name, short });

/** In the order in which lists show them. Two codes stand for Malay; profiles hold either. */
export const LANGUAGES: readonly SpokenLanguage[] = [
  language('English', 'en'),
  language('Français', 'fr'),
  language('Deutsch', 'de'),
  language('Español', 'es'),
  language('Nederlands', 'nl'),
  language('Italiano', 'it'),
  language('Portuguese', 'pt'),
  language('Ελληνικά', 'el'),
  language('русский', 'ru'),
  language('中文', 'zh'),
  language('日本語', 'ja'),
  language('हिंदी', 'hin'),
  language('한국어', 'kor'),
  language('ไทย', 'th'),
  language('Bahasa Indonesia', 'ind'),
  language('Bahasa Melayu', 'may'),
  language('Tiếng Việt', 'vie'),
  language('नेपाली', 'nep'),
  language('Sinhala', 'sin'),
  language('தமிழ்', 'tam'),
  language('العربية', 'ar'),
  language('Türkçe', 'tr'),
  language('polski', 'pl'),
  language('Eesti', 'et'),
  language('Lietuvių', 'lt'),
  language('Latviešu', 'lv'),
  language('Română', 'ro'),
  language('Hrvatski', 'hr'),
  language('српски', 'sr'),
  language('Magyar', 'hu'),
  language('slovenski', 'sl'),
  language('slovenský', 'sk'),
  language('Český', 'cs'),
  language('Suomi', 'fi'),
  language('Svenska', 'sv'),
  language('Norsk', 'no'),
  language('Dansk', 'da'),
  language('ייִדיש', 'yi'),
  language('עברית', 'he'),
  language('Bahasa Melayu', 'msa'),
];
