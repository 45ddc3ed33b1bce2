import type { Context } from 'hono';
import type { ContactProfile } from 'core/records/message';
import { GUESTS_BY_LANGUAGE } from '../data/guests';
import { LANGUAGES } from '../data/languages';
import { findHost } from '../market/market';
import { hash } from '../media/pen';
import { idOf, plain } from '../market/ids';
import { wordsOfHost } from '../market/translations';
import { readersLanguage } from '../requests';
import { findPerson } from '../sessions';

/** Anybody who can take part in a trip or a conversation. */
export interface Participant extends ContactProfile {
  id: string;
  fullName: string;
  phone?: string;
}

/** Where people live who write in a language, and how numbers begin there that belong to nobody. */
const HOMES: Readonly<Record<string, readonly (readonly [country: string, phone: string])[]>> = {
  en: [
    ['United Kingdom', '+44 20 7946 0'],
    ['United States', '+1 202 555 0'],
    ['Ireland', '+353 20 913 0'],
    ['Australia', '+61 2 5550 0'],
    ['Canada', '+1 613 555 0'],
  ],
  de: [['Germany', '+49 30 23125 ']],
  fr: [['France', '+33 1 99 00 5']],
  es: [['Spain', '+34 910 555 ']],
  nl: [['Netherlands', '+31 20 555 0']],
  it: [['Italy', '+39 06 5550 ']],
};

/** Guests without an account of their own, by the ids that their reviews carry. */
const VISITORS = new Map(
  Object.entries(GUESTS_BY_LANGUAGE).flatMap(([language, names]) =>
    names.map((name) => [idOf(`guest/${name}`), { name, language }] as const),
  ),
);

/** Those of them who go by one name, from everywhere in turn. */
export const TRAVELLERS = [...VISITORS]
  .filter(([, { name }]) => !name.includes(' '))
  .map(([id, { name }]) => ({ id, firstName: name }))
  .sort((a, b) => a.id.localeCompare(b.id));

function visitor(id: string, { name, language }: { name: string; language: string }): Participant {
  const homes = HOMES[language]!;
  const [country, phone] = homes[hash(name) % homes.length]!;
  return {
    id,
    firstName: name,
    fullName: name,
    photo: `/cloudinary/image/upload/faces/${plain(name)}.jpg`,
    is_host: false,
    personal_title: '',
    pretty_url: '',
    address: { country },
    spokenLanguages: [...new Set([language, 'en'])].map((code) => LANGUAGES[code]!),
    phone: phone + (100 + (hash(id) % 100)),
  };
}

/** Somebody with an account, a host of the marketplace, or one of the guests who have written there. */
export function participant(c: Context, id: string): Participant | undefined {
  const account = findPerson(c, (one) => one.id === id)?.account;
  const host = findHost(id)?.record;
  if (!account && !host) {
    const known = VISITORS.get(id);
    return known && visitor(id, known);
  }
  return {
    id,
    firstName: (account ?? host)!.firstName,
    fullName: `${(account ?? host)!.firstName} ${(account ?? host)!.lastName}`,
    photo: account?.photo ?? host?.photo ?? '',
    ...(account?.company && { company_name: account.company.title }),
    is_host: !!host || !!account?.is_host,
    personal_title: wordsOfHost(account?.personal_title ?? host?.personal_title ?? '', readersLanguage(c)),
    pretty_url: account?.pretty_url ?? host?.pretty_url ?? '',
    address: account?.address ?? host?.address ?? {},
    spokenLanguages:
      host?.spokenLanguages ?? (account?.languages ?? []).map(({ language_code: code }) => LANGUAGES[code] ?? code),
    day_of_birth: account?.day_of_birth,
    phone: account?.phone,
  };
}
