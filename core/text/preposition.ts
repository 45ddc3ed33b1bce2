/** Wordings that a name asks for after "in", "of" and the like: "in Niederlande" has to read "in den Niederlanden". */
const WORDINGS: Readonly<Record<string, readonly (readonly [said: RegExp, meant: string])[]>> = {
  en: [[/^(in|of|to) (Czech Republic|Philippines|United Arab Emirates|United States)$/, '$1 the $2']],
  de: [
    [/^in (Bali)$/, 'auf $1'],
    [/^in (Philippinen)$/, 'auf den $1'],
    [/^(in|von) (Philippinen|USA)$/, '$1 den $2'],
    [/^(in|von) Niederlande$/, '$1 den Niederlanden'],
    [/^(in|von) Türkei$/, '$1 der Türkei'],
    [/^(in|von) Vereinigte Arabische Emirate$/, '$1 den Vereinigten Arabischen Emiraten'],
  ],
  es: [[/^(a|de|en) (Emiratos Árabes Unidos|Países Bajos)$/, '$1 los $2']],
  fr: [
    [/^à (Cambodge|Danemark|Japon|Maroc|Mexique|Népal|Pérou|Portugal|Sri Lanka|Vietnam)$/, 'au $1'],
    [/^de (Cambodge|Danemark|Japon|Maroc|Mexique|Népal|Pérou|Portugal|Sri Lanka|Vietnam)$/, 'du $1'],
    [/^à (Émirats arabes unis|États-Unis|Pays-Bas|Philippines)$/, 'aux $1'],
    [/^de (Émirats arabes unis|États-Unis|Pays-Bas|Philippines)$/, 'des $1'],
    [/^à (Afrique du Sud|Allemagne|Angleterre|Argentine|Australie|Belgique|Corée du Sud|Croatie|Écosse|Espagne)$/, 'en $1'],
    [/^à (France|Grèce|Hongrie|Inde|Indonésie|Irlande|Islande|Israël|Italie|Malaisie|Pologne)$/, 'en $1'],
    [/^à (République tchèque|Thaïlande|Turquie)$/, 'en $1'],
    [/^de ([aeiouyàâéèêëîïôœ].*)$/i, 'd’$1'],
  ],
  it: [
    [/^a (Argentina|Australia|Belgio|Cambogia|Corea del Sud|Croazia|Danimarca|Francia|Germania|Giappone|Grecia)$/, 'in $1'],
    [/^a (India|Indonesia|Inghilterra|Irlanda|Islanda|Israele|Italia|Malesia|Marocco|Messico|Nepal|Perù)$/, 'in $1'],
    [/^a (Polonia|Portogallo|Repubblica Ceca|Scozia|Spagna|Sri Lanka|Sudafrica|Thailandia|Turchia|Ungheria|Vietnam)$/, 'in $1'],
    [/^a (Paesi Bassi)$/, 'nei $1'],
    [/^a (Filippine)$/, 'nelle $1'],
    [/^a (Emirati Arabi Uniti|Stati Uniti)$/, 'negli $1'],
    [/^a (a.*)$/i, 'ad $1'],
  ],
  nl: [[/^in (Bali|de Filipijnen)$/, 'op $1']],
};

/** A text and the name that follows it, with the preposition that the name takes in the language of the text. */
export function withPreposition(before: string, name: string, language: string) {
  const word = /[^\s(]+ $/.exec(before)?.[0] ?? '';
  const phrase = word + name;
  const [said, meant] = (word && WORDINGS[language]?.find(([wording]) => wording.test(phrase))) || [];
  return before.slice(0, before.length - word.length) + (said ? phrase.replace(said, meant!) : phrase);
}
