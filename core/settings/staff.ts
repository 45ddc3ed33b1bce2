import { pictures, settings } from 'core/settings';

export interface Colleague {
  /** Of the colleague's account; cards are addressed to it. */
  id: string;
  name: string;
  image: string;
  /** Another account of the same person. */
  alternative?: string;
}

const account = (n: number) => `a0000000-0000-4000-8000-${String(n).padStart(12, '0')}`;

function colleague(name: string, n: number, alternative?: number): Colleague {
  const photo = `${pictures}faces/${name.toLowerCase().replaceAll(/[^a-z]+/g, '-')}.jpg`;
  return { id: account(n), name, image: photo, ...(alternative && { alternative: account(alternative) }) };
}

/** Somebody who hasn't sent a photo yet. */
const shy = (name: string, n: number): Colleague => ({ ...colleague(name, n), image: settings.defaultAvatar });

const sandboxStaff = (): Colleague[] => [
  colleague('Ada', 6),
  colleague('Aisha', 102),
  colleague('Bas', 103),
  colleague('Camille', 104),
  shy('Chidi', 105),
  colleague('Daan K.', 106),
  colleague('Daan V.', 107),
  colleague('Elif', 108),
  colleague('Emre', 109),
  colleague('Fenna', 110),
  colleague('Giorgos', 111),
  colleague('Hanna', 112),
  shy('Ibrahim', 113),
  colleague('Ines', 114),
  colleague('Jonas', 115),
  colleague('Julia', 116),
  colleague('Kaito', 117),
  colleague('Lotte', 118),
  colleague('Luca', 119),
  colleague('Maja', 120),
  colleague('Mateo', 121),
  colleague('Mirte', 122, 137),
  colleague('Nadia', 123),
  colleague('Noor', 124),
  shy('Oskar', 125),
  colleague('Paula', 126),
  colleague('Pim', 127),
  colleague('Quinten', 128),
  colleague('Rosa', 129),
  colleague('Sanne', 130),
  colleague('Sem', 131),
  shy('Thijs', 132),
  colleague('Tomasz', 133),
  colleague('Valentina', 134),
  colleague('Yara', 135),
  colleague('Zoltan', 136),
];

/** Everybody at the office, by name, who writes and gets Christmas cards; from outside a list in JSON. */
export const staff: readonly Colleague[] = import.meta.env.VITE_STAFF
  ? (JSON.parse(import.meta.env.VITE_STAFF) as Colleague[])
  : sandboxStaff();
