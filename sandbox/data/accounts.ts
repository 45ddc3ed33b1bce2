import type { Account } from 'core/records/account';

/** An account with what only the backend knows of it. */
export interface Person {
  account: Account;
  password: string | null;
  /** Invited by another guest and not yet activated. */
  invited?: boolean;
}

export const PASSWORD = 'local-only';

const person = (account: Omit<Account, 'created_at'>): Person => ({
  account: { created_at: '2025-03-14T09:30:00', profileIsComplete: true, ...account },
  password: PASSWORD,
});
const id = (number: number) => `a0000000-0000-4000-8000-${String(number).padStart(12, '0')}`;
const face = (name: string) => `/cloudinary/image/upload/faces/${name}.jpg`;

/** The hosts with an account of their own; the marketplace offers their experiences. */
export const HOST_IDS = { giulia: id(3), noor: id(11), mateo: id(12) } as const;

export function createPeople(): Person[] {
  const noor = { id: HOST_IDS.noor, firstName: 'Noor', lastName: 'de Vries' };
  const mateo = { id: HOST_IDS.mateo, firstName: 'Mateo', lastName: 'Navarro' };
  const host = { is_host: true, is_guest: true, preferredLang: 'en' };
  return [
    person({
      id: id(1),
      firstName: 'Emma',
      lastName: 'Lindqvist',
      email: 'guest@example.com',
      phone: '+46 70 174 06 05',
      photo: face('emma'),
      gender: 'female',
      day_of_birth: '1991-05-02',
      countryCode: 'SE',
      address: { city: 'Gothenburg', country: 'Sweden' },
      languages: [{ language_code: 'en' }, { language_code: 'sv' }],
      is_guest: true,
      preferredLang: 'en',
    }),
    {
      ...person({
        id: id(2),
        firstName: 'Jonas',
        lastName: 'Weber',
        email: 'new-guest@example.com',
        is_guest: true,
        profileIsComplete: false,
      }),
    },
    person({
      id: HOST_IDS.giulia,
      firstName: 'Giulia',
      lastName: 'Ferri',
      email: 'host@example.com',
      phone: '+39 320 555 0142',
      photo: face('giulia'),
      gender: 'female',
      day_of_birth: '1986-09-21',
      pretty_url: 'giulia-ferri',
      personal_title: 'Rome, one trattoria at a time',
      countryCode: 'IT',
      address: { city: 'Rome', country: 'Italy' },
      languages: [{ language_code: 'it' }, { language_code: 'en' }, { language_code: 'es' }],
      ...host,
    }),
    person({
      id: id(4),
      firstName: 'Sofia',
      lastName: 'Marques',
      email: 'organizer@example.com',
      photo: face('sofia'),
      is_guest: true,
      is_organizer: true,
      puppets: [noor, mateo],
      preferredLang: 'en',
    }),
    person({
      id: id(5),
      firstName: 'Kenji',
      lastName: 'Mori',
      email: 'ambassador@example.com',
      photo: face('kenji'),
      is_ambassador: true,
      ...host,
    }),
    person({
      id: id(6),
      firstName: 'Ada',
      lastName: 'Okafor',
      email: 'admin@example.com',
      photo: face('ada'),
      is_guest: true,
      is_admin: true,
    }),
    person({
      id: id(7),
      firstName: 'Liam',
      lastName: 'Byrne',
      email: 'facebook@example.com',
      photo: face('liam'),
      is_guest: true,
      hasFacebook: true,
    }),
    person({
      id: id(8),
      firstName: 'Hanna',
      lastName: 'Koch',
      email: 'partner@example.com',
      photo: face('hanna'),
      is_guest: true,
      company: { title: 'Fenmo', logo_url: '/cloudinary/image/upload/logos/fenmo.png' },
    }),
    person({
      id: id(9),
      firstName: 'Camille',
      lastName: 'Moreau',
      email: 'french@example.com',
      photo: face('camille'),
      is_guest: true,
      preferredLang: 'fr',
    }),
    {
      ...person({ id: id(10), firstName: 'Tom', lastName: 'Baker', email: 'invited@example.com', is_guest: true }),
      password: null,
      invited: true,
    },
    person({
      ...noor,
      email: 'noor@example.com',
      photo: face('noor'),
      pretty_url: 'noor-de-vries',
      personal_title: 'Amsterdam by boat and by bakery',
      address: { city: 'Amsterdam', country: 'The Netherlands' },
      languages: [{ language_code: 'nl' }, { language_code: 'en' }],
      is_puppet: true,
      ...host,
    }),
    person({
      ...mateo,
      email: 'mateo@example.com',
      photo: face('mateo'),
      pretty_url: 'mateo-navarro',
      personal_title: 'Barcelona after the crowds leave',
      address: { city: 'Barcelona', country: 'Spain' },
      languages: [{ language_code: 'es' }, { language_code: 'en' }],
      is_puppet: true,
      ...host,
    }),
  ];
}

/** Links that arrived by mail. Each works until it is used. */
export const createMailTokens = () => ({
  login: new Map([
    ['token-guest', id(1)],
    ['token-host', HOST_IDS.giulia],
  ]),
  reset: new Map([['reset-guest', id(1)]]),
  activation: new Map([['activate-invited', id(10)]]),
});
