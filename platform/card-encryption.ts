import provider, { type CardFlags } from 'adyen-cse-js';
import { serviceSettings } from 'core/settings/services';

/** A card as its owner types it. It leaves the device encrypted, and stays nowhere. */
export interface CardData {
  /** Digits alone. */
  number: string;
  holderName: string;
  /** "3" or "12" */
  expiryMonth: string;
  /** "2029" */
  expiryYear: string;
  cvc: string;
  /** When its form was opened, in ISO 8601: the provider refuses old ones. */
  generationtime: string;
}

/** Which parts can't be right. */
export function checkCard(card: CardData): CardFlags {
  return provider.createEncryption(serviceSettings.cardEncryptionKey, {}).validate(card);
}

/** The card as only the payment provider can read it. */
export function encryptCard(card: CardData): string {
  const encrypted = provider.createEncryption(serviceSettings.cardEncryptionKey, {}).encrypt(card);
  if (!encrypted) throw new Error('The card could not be encrypted');
  return encrypted;
}
