import { Translator } from 'core/i18n/translator';

/** A party in few words: "2 Adults", or "3 People" when there are children among them. */
export function getPeopleText(adults: number, children: number) {
  const [key, amountOfPeople] = children
    ? (['Common.SearchInput.people', adults + children] as const)
    : ([adults === 1 ? 'Common.adult' : 'Common.adults', adults] as const);
  return Translator.translateText(key, { amountOfPeople });
}

/** The same in full: "2 adults, 1 child". */
export function getGroupText(adults: number, children: number) {
  const write = (number: number, one: 'oneAdult' | 'oneChild', more: 'adults' | 'children') =>
    Translator.translateText(`BookingDetails.Facts.${number === 1 ? one : more}`, { number });
  const group = [write(adults, 'oneAdult', 'adults')];
  if (children > 0) group.push(write(children, 'oneChild', 'children'));
  return group.join(', ');
}
