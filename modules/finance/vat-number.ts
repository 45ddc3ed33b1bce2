import * as vat from 'jsvat';

const EU_COUNTRIES = [
  vat.austria,
  vat.belgium,
  vat.bulgaria,
  vat.croatia,
  vat.cyprus,
  vat.czechRepublic,
  vat.denmark,
  vat.estonia,
  vat.finland,
  vat.france,
  vat.germany,
  vat.greece,
  vat.hungary,
  vat.ireland,
  vat.italy,
  vat.latvia,
  vat.lithuania,
  vat.luxembourg,
  vat.malta,
  vat.netherlands,
  vat.poland,
  vat.portugal,
  vat.romania,
  vat.slovakiaRepublic,
  vat.slovenia,
  vat.spain,
  vat.sweden,
  // The union's own, for companies elsewhere that sell into it.
  vat.europe,
];

const OTHER_COUNTRIES = [vat.andorra, vat.norway, vat.russia, vat.serbia, vat.switzerland, vat.unitedKingdom];

/**
 * Tell whether a text is a VAT number, with its country in front and the right check digits: `isValid` of what they give back.
 * One knows the numbers of the European Union, one those of its neighbours, and one both.
 */
export const checkEUVATNumber = (text: string) => vat.checkVAT(text, EU_COUNTRIES);
export const checkOtherEuropeanVATNumber = (text: string) => vat.checkVAT(text, OTHER_COUNTRIES);
export const checkEuropeanVATNumber = (text: string) => vat.checkVAT(text, [...EU_COUNTRIES, ...OTHER_COUNTRIES]);
