/** The payment provider's library comes without types. These are the calls that we make. */
declare module 'adyen-cse-js' {
  /** False for what is wrong. */
  export interface CardFlags {
    valid: boolean;
    number?: boolean;
    holderName?: boolean;
    month?: boolean;
    year?: boolean;
    cvc?: boolean;
  }

  const provider: {
    createEncryption(
      publicKey: string,
      options: object,
    ): {
      validate(card: object): CardFlags;
      /** False when the card isn't valid. */
      encrypt(card: object): string | false;
    };
  };
  export default provider;
}
