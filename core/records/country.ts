export interface Country {
  /** In English. */
  name: string;
  /** Two capital letters. */
  countryCode: string;
  /** Digits without "+"; several countries can share one. */
  callingCode: string;
}
