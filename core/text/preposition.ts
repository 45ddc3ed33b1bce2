/**
 * Rewrites the last word of a text together with the name that follows, by a table of patterns per
 * language. `withPreposition` cuts that word off, joins it to the name and lets the first matching
 * pattern replace the phrase; the rest of the text is kept. Where the language or the name has no
 * pattern, the two are simply joined.
 */
type Wording = readonly [said: RegExp, meant: string];

/**
 * After these words, the names take other ones: "à Italie" reads "en Italie". "$1" stands for the word that was there:
 * "visit United States" reads "visit the United States".
 */
const after = (words: string, names: string, instead: string): Wording => [
  new RegExp(`^(${words}) (${names})$`, 'i'),
  `${instead} $2`,
];

const ENGLISH_VERBS = 'discover|enjoy|experience|explore|knows|see';
/**
 * Used after "à" and after "de", so a name added here gets both "au" and "du". The names go into a
 * regular expression as they are: "|" parts them, and a dot or a bracket would need escaping.
 */
const FRENCH_MASCULINE = 'Cambodge|Danemark|Japon|Maroc|Mexique|Népal|Pérou|Portugal|Royaume-Uni|Sri Lanka|Vietnam';
const FRENCH_PLURAL = 'Émirats arabes unis|États-Unis|Pays-Bas|Philippines';
const SPANISH_WORDS = 'a|conoce|de|descubre|en|explora|sobre';
const DUTCH_WORDS = 'beleef|bekijk|in|kent|naar|ontdek|over|van';

/**
 * The first match wins, so narrow wordings stand before wide ones. "de Reino Unido" must meet
 * "del" before the line with all the Spanish words, which would make it "de el Reino Unido". The
 * French vowel rule comes last for the same reason: "de États-Unis" has to become "des États-Unis"
 * first.
 */
const WORDINGS: Readonly<Record<string, readonly Wording[]>> = {
  en: [
    after(
      `about|across|in|of|to|${ENGLISH_VERBS}`,
      'Czech Republic|Philippines|United Arab Emirates|United Kingdom|United States',
      '$1 the',
    ),
  ],
  de: [
    after('in', 'Bali', 'auf'),
    after('in', 'Philippinen', 'auf den'),
    after('in', 'USA', 'in den'),
    after('in', 'Türkei', 'in der'),
    [/^in Niederlande$/, 'in den Niederlanden'],
    [/^in Vereinigte Arabische Emirate$/, 'in den Vereinigten Arabischen Emiraten'],
  ],
  es: [
    after('a', 'Reino Unido', 'al'),
    after('de', 'Reino Unido', 'del'),
    after(SPANISH_WORDS, 'Reino Unido', '$1 el'),
    after(SPANISH_WORDS, 'República Checa', '$1 la'),
    after(SPANISH_WORDS, 'Emiratos Árabes Unidos|Países Bajos', '$1 los'),
  ],
  fr: [
    [/^à Le /, 'au '],
    [/^de Le /, 'du '],
    after('à', FRENCH_MASCULINE, 'au'),
    after('à', FRENCH_PLURAL, 'aux'),
    after('à', 'Afrique du Sud|Allemagne|Angleterre|Argentine|Australie|Belgique|Cappadoce|Corée du Sud|Croatie', 'en'),
    after('à', 'Écosse|Espagne|France|Grèce|Hongrie|Inde|Indonésie|Irlande|Islande|Israël|Italie|Malaisie', 'en'),
    after('à', 'Pologne|République tchèque|Thaïlande|Turquie', 'en'),
    after('de', FRENCH_MASCULINE, 'du'),
    after('de', FRENCH_PLURAL, 'des'),
    [/^de ([aeiouyàâéèêëîïôœ].*)$/i, 'd’$1'],
  ],
  it: [
    after('a', 'Argentina|Australia|Belgio|Cambogia|Cappadocia|Corea del Sud|Croazia|Danimarca|Francia|Germania', 'in'),
    after('a', 'Giappone|Grecia|India|Indonesia|Inghilterra|Irlanda|Islanda|Israele|Italia|Malesia|Marocco', 'in'),
    after('a', 'Messico|Nepal|Perù|Polonia|Portogallo|Repubblica Ceca|Scozia|Spagna|Sri Lanka|Sudafrica', 'in'),
    after('a', 'Thailandia|Turchia|Ungheria|Vietnam', 'in'),
    after('a', 'Paesi Bassi', 'nei'),
    after('a', 'Regno Unito', 'nel'),
    after('a', 'Filippine', 'nelle'),
    after('a', 'Emirati Arabi Uniti|Stati Uniti', 'negli'),
    after('a', 'a.*', 'ad'),
  ],
  nl: [
    after('in', 'Bali', 'op'),
    after('in', 'Filipijnen', 'op de'),
    after(DUTCH_WORDS, 'Filipijnen|Verenigde Arabische Emiraten|Verenigde Staten', '$1 de'),
    after(DUTCH_WORDS, 'Verenigd Koninkrijk', '$1 het'),
  ],
};

/** A text and the name that follows it, with the preposition that the name takes in the language of the text. */
export function withPreposition(text: string, name: string, language: string) {
  // The word starts after a blank or an opening bracket and must be followed by exactly one blank,
  // which belongs to it. Otherwise it is empty, and no wording is looked for.
  const word = /[^\s(]+ $/.exec(text)?.[0] ?? '';
  const phrase = word + name;
  const [said, meant] = (word && WORDINGS[language]?.find(([wording]) => wording.test(phrase))) || [];
  // "Que faire à " with "Italie": the word "à " takes two characters off the end, "Que faire "
  // stays, and "à Italie" turns into "en Italie".
  return text.slice(0, text.length - word.length) + (said ? phrase.replace(said, meant!) : phrase);
}
