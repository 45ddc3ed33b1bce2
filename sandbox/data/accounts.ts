/*
 * Supplies the accounts that exist at the start and the mail links that act on them. Small helpers
 * turn a number, a name or language codes into the fields of an account, and person adds what they
 * have in common. The numbers tie everything together: the same id names a host in HOST_IDS, a
 * person in createPeople and the reader of a mail in createMailTokens. People and tokens are made
 * anew on each call, so what is changed in one set doesn't reach another.
 */
import type { Account } from 'core/records/account';

/** An account with what only the backend knows of it. */
export interface Person {
  /**
   * The record itself. Password and invitation stand beside it rather than in it, so the account
   * can be handed on without them.
   */
  account: Account;
  /**
   * Null for somebody who has been invited and has not chosen one yet.
   */
  password: string | null;
  /** Invited by another guest and not yet activated. */
  invited?: boolean;
}

/**
 * Shared by all who are made with person, except the invited guest, whose entry replaces it with
 * null.
 */
export const PASSWORD = 'local-only';

/**
 * Fills the last group up to twelve digits, so id(3) ends in 000000000003. A number must belong to
 * one person and stay the same, since hosts and mail tokens refer to people by it.
 */
const id = (number: number) => `a0000000-0000-4000-8000-${String(number).padStart(12, '0')}`;
const face = (name: string) => `/cloudinary/image/upload/faces/${name}.jpg`;
/**
 * The order of the codes matters: the first two get level 5 and later ones level 3. Giulia's it,
 * en, es become 5, 5 and 3.
 */
const speaking = (...codes: string[]) => codes.map((language_code, at) => ({ language_code, level: at < 2 ? 5 : 3 }));

/**
 * Gives everybody the same date of creation and marks all as guests, hosts included. The parameter
 * type leaves these two fields out, so an entry need not and should not name them.
 */
const person = (account: Omit<Account, 'created_at' | 'is_guest'>): Person => ({
  account: { created_at: '2025-03-14T09:30:00', is_guest: true, ...account },
  password: PASSWORD,
});

/**
 * The hosts with an account of their own. The marketplace offers experiences of the first three; Aylin has only just signed up
 * to host, Rafael is away and has nothing on offer.
 */
export const HOST_IDS = { giulia: id(3), noor: id(11), mateo: id(12), aylin: id(14), rafael: id(15) } as const;

/**
 * Lists people by rising number, from 1 to 15, each with a different mix of roles and gaps: Jonas
 * has no phone or photo, Liam no city, Tom hardly more than a name. Kenji and Lotte are hosts too,
 * though HOST_IDS doesn't name them.
 */
export function createPeople(): Person[] {
  // Noor and Mateo are set apart because they are needed twice: as puppets of Sofia, and as the
  // start of their own accounts. Their accounts copy these fields, so a name changed later on
  // Noor's account doesn't change in Sofia's list.
  const noor = { id: HOST_IDS.noor, firstName: 'Noor', lastName: 'de Vries' };
  const mateo = { id: HOST_IDS.mateo, firstName: 'Mateo', lastName: 'Navarro' };
  // Spread at the end of a host's entry, so it wins over the same fields written above it. Giulia
  // has Italian as her first language, yet her preferred one is English.
  const host = { is_host: true, preferredLang: 'en' };
  // Tom's entry spreads a finished person and then sets the password to null. The order counts:
  // with the spread last, the common password would come back and he would no longer look like
  // somebody who has yet to activate.
  return [
    person({
      id: id(1),
      firstName: 'Emma',
      lastName: 'Lindqvist',
      email: 'guest@example.com',
      phone: '+46701740605',
      photo: face('emma'),
      gender: 'woman',
      day_of_birth: '1991-05-02',
      countryCode: 'SE',
      address: { city: 'Gothenburg', country: 'Sweden' },
      languages: speaking('en', 'sv'),
      preferredLang: 'en',
    }),
    person({
      id: id(2),
      firstName: 'Jonas',
      lastName: 'Weber',
      email: 'new-guest@example.com',
      gender: 'man',
      day_of_birth: '1988-11-23',
      countryCode: 'DE',
      address: { city: 'Leipzig', country: 'Germany' },
      languages: speaking('de', 'en'),
    }),
    person({
      id: HOST_IDS.giulia,
      firstName: 'Giulia',
      lastName: 'Ferri',
      email: 'host@example.com',
      phone: '+393205550142',
      photo: face('giulia'),
      gender: 'woman',
      day_of_birth: '1986-09-21',
      pretty_url: 'giulia-ferri',
      personal_title: 'Rome, one trattoria at a time',
      countryCode: 'IT',
      address: { city: 'Rome', country: 'Italy' },
      languages: speaking('it', 'en', 'es'),
      ...host,
    }),
    person({
      id: id(4),
      firstName: 'Sofia',
      lastName: 'Marques',
      email: 'organizer@example.com',
      phone: '+351912345018',
      photo: face('sofia'),
      gender: 'woman',
      day_of_birth: '1979-02-08',
      countryCode: 'PT',
      address: { city: 'Porto', country: 'Portugal' },
      languages: speaking('pt', 'en', 'es'),
      is_organizer: true,
      puppets: [noor, mateo],
      preferredLang: 'en',
    }),
    person({
      id: id(5),
      firstName: 'Kenji',
      lastName: 'Mori',
      email: 'ambassador@example.com',
      phone: '+819055550137',
      photo: face('kenji'),
      gender: 'man',
      day_of_birth: '1974-06-30',
      personal_title: 'Knows every host in Kyoto',
      long_bio: 'I help new hosts in Kyoto to find their first guests, and walk the tea fields of Uji when nobody needs me.',
      countryCode: 'JP',
      address: { city: 'Kyoto', country: 'Japan' },
      languages: speaking('ja', 'en'),
      is_ambassador: true,
      ...host,
    }),
    person({
      id: id(6),
      firstName: 'Ada',
      lastName: 'Okafor',
      email: 'admin@example.com',
      phone: '+31612345019',
      photo: face('ada'),
      gender: 'woman',
      day_of_birth: '1990-12-12',
      countryCode: 'NL',
      address: { city: 'Amsterdam', country: 'Netherlands' },
      languages: speaking('en', 'nl'),
      is_admin: true,
    }),
    person({
      id: id(7),
      firstName: 'Liam',
      lastName: 'Byrne',
      email: 'facebook@example.com',
      photo: face('liam'),
      countryCode: 'IE',
      address: { country: 'Ireland' },
      languages: speaking('en'),
      hasFacebook: true,
    }),
    person({
      id: id(8),
      firstName: 'Hanna',
      lastName: 'Koch',
      email: 'partner@example.com',
      phone: '+4915155550172',
      photo: face('hanna'),
      gender: 'woman',
      day_of_birth: '1983-04-17',
      countryCode: 'DE',
      address: { city: 'Hamburg', country: 'Germany' },
      languages: speaking('de', 'en'),
      company: { title: 'Fenmo', logo_url: '/cloudinary/image/upload/logos/fenmo.png' },
    }),
    person({
      id: id(9),
      firstName: 'Camille',
      lastName: 'Moreau',
      email: 'french@example.com',
      phone: '+33612345067',
      photo: face('camille'),
      gender: 'woman',
      day_of_birth: '1995-08-09',
      countryCode: 'FR',
      address: { city: 'Lyon', country: 'France' },
      languages: speaking('fr', 'en'),
      preferredLang: 'fr',
    }),
    {
      ...person({ id: id(10), firstName: 'Tom', lastName: 'Baker', email: 'invited@example.com' }),
      password: null,
      invited: true,
    },
    person({
      ...noor,
      email: 'noor@example.com',
      phone: '+31612345044',
      photo: face('noor'),
      gender: 'woman',
      day_of_birth: '1992-01-19',
      pretty_url: 'noor-de-vries',
      personal_title: 'Amsterdam by boat and by bakery',
      countryCode: 'NL',
      address: { city: 'Amsterdam', country: 'Netherlands' },
      languages: speaking('nl', 'en'),
      is_puppet: true,
      ...host,
    }),
    person({
      ...mateo,
      email: 'mateo@example.com',
      phone: '+34612345081',
      photo: face('mateo'),
      gender: 'man',
      day_of_birth: '1987-07-03',
      pretty_url: 'mateo-navarro',
      personal_title: 'Barcelona after the crowds leave',
      countryCode: 'ES',
      address: { city: 'Barcelona', country: 'Spain' },
      languages: speaking('es', 'en'),
      is_puppet: true,
      ...host,
    }),
    person({
      id: id(13),
      firstName: 'Lotte',
      lastName: 'Visser',
      email: 'expert@example.com',
      phone: '+31612345073',
      photo: face('lotte'),
      gender: 'woman',
      day_of_birth: '1984-10-30',
      pretty_url: 'lotte-visser',
      personal_title: 'Makes tours that don’t exist yet',
      countryCode: 'NL',
      address: { city: 'Utrecht', country: 'Netherlands' },
      languages: speaking('en', 'nl', 'de'),
      ...host,
    }),
    person({
      id: HOST_IDS.aylin,
      firstName: 'Aylin',
      lastName: 'Demir',
      email: 'new-host@example.com',
      countryCode: 'TR',
      address: { city: 'Istanbul', country: 'Turkey' },
      intention: 'host',
      ...host,
    }),
    person({
      id: HOST_IDS.rafael,
      firstName: 'Rafael',
      lastName: 'Lima',
      email: 'away-host@example.com',
      phone: '+351912345066',
      photo: face('rafael'),
      gender: 'man',
      day_of_birth: '1981-04-04',
      pretty_url: 'rafael-lima',
      personal_title: 'Lisbon from its steepest streets',
      countryCode: 'PT',
      address: { city: 'Lisbon', country: 'Portugal' },
      languages: speaking('pt', 'en'),
      ...host,
    }),
  ];
}

/** What a link in a mail lets its reader do. */
export interface MailToken {
  /**
   * Has to equal the id of one of the people above, as a token carries nothing else about its
   * reader.
   */
  readonly accountId: string;
  /**
   * Belongs to the token and not to the account: Emma has one link that logs her in and another
   * that sets a password. The link to activate goes to Tom, the one person who is marked as
   * invited.
   */
  readonly lets: 'log in' | 'set a password' | 'activate';
  /** The booking that the reader is invited to join. */
  readonly tripId?: string;
  /** What the mail tells beside its link. */
  readonly says?: string;
}

/** Links that arrived by mail. Each works until it is used. */
export const createMailTokens = () =>
  new Map<string, MailToken>([
    ['token-guest', { accountId: id(1), lets: 'log in' }],
    ['token-host', { accountId: HOST_IDS.giulia, lets: 'log in' }],
    ['reset-guest', { accountId: id(1), lets: 'set a password' }],
    ['activate-invited', { accountId: id(10), lets: 'activate' }],
  ]);
