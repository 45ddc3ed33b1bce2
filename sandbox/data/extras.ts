/** What a host of a shared tour offers on top of it. */
export interface Extra {
  /**
   * A name to show, not an id from the accounts, so it can't be used to look the host up there.
   */
  readonly host: string;
  readonly title: string;
  readonly description: string;
  readonly minutes: number;
  readonly euros: number;
  /**
   * The slug of the city as a folder, then the name of the picture, without the leading path and
   * the ".jpg" that photos in listings.ts carry. No other field here names the city as data, so a
   * wrong folder puts the extra in the wrong place.
   */
  readonly picture: string;
}

export const EXTRAS: readonly Extra[] = [
  {
    host: 'Noor de Vries',
    title: 'Home by boat',
    description: 'Instead of a tram back: my boat, a roll that is still warm, and the long way round.',
    minutes: 45,
    euros: 18,
    picture: 'amsterdam/boat-61',
  },
  {
    host: 'Desmond Blijd',
    title: 'Roti to finish with',
    description: 'We take the metro for eighteen minutes and eat where my aunt can see us.',
    minutes: 75,
    euros: 16,
    picture: 'amsterdam/table-62',
  },
  {
    host: 'Giulia Ferri',
    title: 'Three scoops and a verdict',
    description: 'Two gelato workshops, one bench, and you have to choose a side.',
    minutes: 30,
    euros: 7,
    picture: 'rome/table-63',
  },
  {
    host: 'Lorenzo Bassi',
    title: 'Below the pavement',
    description: 'A friend has a cellar, and the cellar has a Roman street in it. Mind the third step.',
    minutes: 40,
    euros: 12,
    picture: 'rome/museum-64',
  },
];
