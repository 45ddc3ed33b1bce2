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

/** Whether a text is a VAT number of the European Union, with its country in front and the right check digits. */
export const isEuVatNumber = (text: string) => vat.checkVAT(text, EU_COUNTRIES).isValid;
