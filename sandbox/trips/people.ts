import type { Context } from 'hono';
import type { ContactProfile } from 'core/records/message';
import { GUESTS } from '../data/guests';
import { LANGUAGES } from '../data/languages';
import { findHost } from '../market/market';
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

/** Guests without an account of their own, by the ids that their reviews carry. */
export const VISITORS = Object.values(GUESTS)
  .flat()
  .map((name) => ({ id: idOf(`guest/${name}`), name }));
const nameOfVisitor = new Map(VISITORS.map(({ id, name }) => [id, name]));

function visitor(id: string, name: string): Participant {
  return {
    id,
    firstName: name,
    fullName: name,
    photo: `/cloudinary/image/upload/faces/${plain(name)}.jpg`,
    is_host: false,
    personal_title: '',
    pretty_url: '',
    address: { country: 'United Kingdom' },
    spokenLanguages: [LANGUAGES.en!],
    phone: '+44 20 7946 0018',
  };
}

/** Somebody with an account, a host of the marketplace, or one of the guests who have written there. */
export function participant(c: Context, id: string): Participant | undefined {
  const account = findPerson(c, (one) => one.id === id)?.account;
  const host = findHost(id)?.record;
  if (!account && !host) {
    const name = nameOfVisitor.get(id);
    return name ? visitor(id, name) : undefined;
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
