/** The singular and the plural of an English word, or of the last word of a slug. Regular forms only. */
export const singular = (word: string) =>
  word
    .replace(/ies$/, 'y')
    .replace(/(ss|sh|ch|x)es$/, '$1')
    .replace(/([^s])s$/, '$1');

export const plural = (word: string) =>
  singular(word)
    .replace(/([^aeiou])y$/, '$1ie')
    .replace(/(ss|sh|ch|x)$/, '$1e')
    .concat('s');
