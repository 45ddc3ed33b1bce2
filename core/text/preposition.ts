type Wording = readonly [said: RegExp, meant: string];

/** Before these names, the word gives way to another: "à Italie" reads "en Italie". */
const before = (word: string, names: string, instead: string): Wording => [
  new RegExp(`^${word} (${names})$`, 'i'),
  `${instead} $1`,
];

const FRENCH_MASCULINE = 'Cambodge|Danemark|Japon|Maroc|Mexique|Népal|Pérou|Portugal|Royaume-Uni|Sri Lanka|Vietnam';
const FRENCH_PLURAL = 'Émirats arabes unis|États-Unis|Pays-Bas|Philippines';
const SPANISH_PLURAL = 'Emiratos Árabes Unidos|Países Bajos';

const WORDINGS: Readonly<Record<string, readonly Wording[]>> = {
  en: ['in', 'of', 'to'].map((word) =>
    before(word, 'Czech Republic|Philippines|United Arab Emirates|United Kingdom|United States', `${word} the`),
  ),
  de: [
    before('in', 'Bali', 'auf'),
    before('in', 'Philippinen', 'auf den'),
    before('in', 'USA', 'in den'),
    before('in', 'Türkei', 'in der'),
    [/^in Niederlande$/, 'in den Niederlanden'],
    [/^in Vereinigte Arabische Emirate$/, 'in den Vereinigten Arabischen Emiraten'],
  ],
  es: [
    ...['a', 'de', 'en'].map((word) => before(word, SPANISH_PLURAL, `${word} los`)),
    before('a', 'Reino Unido', 'al'),
    before('de', 'Reino Unido', 'del'),
    before('en', 'Reino Unido', 'en el'),
  ],
  fr: [
    before('à', FRENCH_MASCULINE, 'au'),
    before('à', FRENCH_PLURAL, 'aux'),
    before('à', 'Afrique du Sud|Allemagne|Angleterre|Argentine|Australie|Belgique|Cappadoce|Corée du Sud|Croatie', 'en'),
    before('à', 'Écosse|Espagne|France|Grèce|Hongrie|Inde|Indonésie|Irlande|Islande|Israël|Italie|Malaisie', 'en'),
    before('à', 'Pologne|République tchèque|Thaïlande|Turquie', 'en'),
    before('de', FRENCH_MASCULINE, 'du'),
    before('de', FRENCH_PLURAL, 'des'),
    [/^de ([aeiouyàâéèêëîïôœ].*)$/i, 'd’$1'],
  ],
  it: [
    before('a', 'Argentina|Australia|Belgio|Cambogia|Cappadocia|Corea del Sud|Croazia|Danimarca|Francia|Germania', 'in'),
    before('a', 'Giappone|Grecia|India|Indonesia|Inghilterra|Irlanda|Islanda|Israele|Italia|Malesia|Marocco', 'in'),
    before('a', 'Messico|Nepal|Perù|Polonia|Portogallo|Repubblica Ceca|Scozia|Spagna|Sri Lanka|Sudafrica', 'in'),
    before('a', 'Thailandia|Turchia|Ungheria|Vietnam', 'in'),
    before('a', 'Paesi Bassi', 'nei'),
    before('a', 'Regno Unito', 'nel'),
    before('a', 'Filippine', 'nelle'),
    before('a', 'Emirati Arabi Uniti|Stati Uniti', 'negli'),
    before('a', 'a.*', 'ad'),
  ],
  nl: [before('in', 'Bali|de Filipijnen', 'op')],
};

/** A text and the name that follows it, with the preposition that the name takes in the language of the text. */
export function withPreposition(text: string, name: string, language: string) {
  const word = /[^\s(]+ $/.exec(text)?.[0] ?? '';
  const phrase = word + name;
  const [said, meant] = (word && WORDINGS[language]?.find(([wording]) => wording.test(phrase))) || [];
  return text.slice(0, text.length - word.length) + (said ? phrase.replace(said, meant!) : phrase);
}
