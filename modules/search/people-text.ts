import { Translator } from 'core/i18n/translator';

/** A party in few words: "2 Adults", or "3 People" when there are children among them. */
export function getPeopleText(adults: number, children: number) {
  const [key, amountOfPeople] = children
    ? (['Common.SearchInput.people', adults + children] as const)
    : ([adults === 1 ? 'Common.adult' : 'Common.adults', adults] as const);
  return Translator.translateText(key, { amountOfPeople });
}
