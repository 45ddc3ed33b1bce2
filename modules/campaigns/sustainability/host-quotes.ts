/*
 * Holds what hosts say about their cities, as plain data with a portrait for each.
 */
import { settings } from 'core/settings';

export interface HostQuote {
  text: string;
  name: string;
  destination: string;
  image: string;
}

/**
 * Takes the name of the file, not that of the host: it can be longer than the first name, or carry
 * an ending such as `--light`.
 */
const face = (name: string) => `${settings.pictures}faces/${name}.jpg`;

export const HOST_QUOTES: readonly HostQuote[] = [
  {
    text: 'If you greet the baker, you have already done something for my street.',
    name: 'Giulia',
    destination: 'Rome',
    image: face('giulia'),
  },
  {
    text: 'I plan cycle paths for a living, so guess how we get around.',
    name: 'Sanne',
    destination: 'Amsterdam',
    image: face('sanne-visser'),
  },
  {
    text: 'I show the river at seven, when it still belongs to the herons.',
    name: 'Gonçalo',
    destination: 'Lisbon',
    image: face('goncalo-reis--light'),
  },
];
