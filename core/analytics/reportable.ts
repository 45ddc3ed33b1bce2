import { withoutSecrets } from 'core/navigation/secrets';

/** Fields that hold the key to an account or a card. */
const SECRET_FIELD = /password|token$|authenticator|encrypted|card_?number|^cvc$/i;
const SECRET_ADDRESS = /token(Id)?=|\/(reset|activate)\//;
const EMAIL = /[^\s@"'<>(),;:/?&=%]{1,64}(@|%40)[^\s@"'<>(),;:/?&=%]+\.[a-z]{2,}/gi;

let ownEmail = '';

/** The account in use reports itself with all its fields. Nobody else's e-mail address is reported. */
export const allowOwnEmail = (email = '') => void (ownEmail = email);

function reportableText(text: string) {
  const address = SECRET_ADDRESS.test(text) ? withoutSecrets(text) : text;
  return address.replace(EMAIL, (email) => (decodeURIComponent(email) === ownEmail ? email : '…'));
}

const isRecord = (value: object) => [Object.prototype, null].includes(Object.getPrototypeOf(value));

/** A copy of something that is about to be reported, without what nobody outside may read. */
export function reportable<Value>(value: Value): Value;
export function reportable(value: unknown): unknown {
  if (typeof value === 'string') return reportableText(value);
  if (Array.isArray(value)) return value.map((one) => reportable(one));
  if (typeof value !== 'object' || value === null || !isRecord(value)) return value;
  const fields = Object.entries(value).filter(([name]) => !SECRET_FIELD.test(name));
  return Object.fromEntries(fields.map(([name, field]) => [name, reportable(field)]));
}
