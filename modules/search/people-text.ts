import { Translator } from 'core/i18n/translator';

/** A party in few words: "2 Adults", or "3 People" when there are children among them. */
export function getPeopleText(adults: number, children: number) {
  const key = children ? 'Common.SearchInput.people' : 'Common.adults';
  return Translator.translateText(key, { amountOfPeople: adults + children });
}

/** The same in full: "2 adults, 1 child". */
export function getGroupText(adults: number, children: number) {
  const group = [Translator.translateText('BookingDetails.Facts.adults', { number: adults })];
  if (children > 0) group.push(Translator.translateText('BookingDetails.Facts.children', { number: children }));
  return group.join(', ');
}
