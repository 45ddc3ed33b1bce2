import type { HostTransportMode } from 'core/records/portfolio';

/** The modes that every host can choose from, by the backend's names. */
export const TRANSPORT_OPTIONS = ['Walking', 'PublicTransport', 'Bike', 'Car', 'Boat', 'Motor', 'TukTuk'] as const;
const isOption = (mode: string) => (TRANSPORT_OPTIONS as readonly string[]).includes(mode);

/** What most hosts can do anyway. */
const USUAL = ['Walking', 'PublicTransport'];
const USUAL_SIZE = 4;
/** Stands for more than eight passengers. */
export const LARGEST_SIZE = 9;

/** What a host chose: names of options, or their own words, in the order of choosing. The sizes outlive their mode. */
interface TransportChoice {
  modes: string[];
  car: number;
  boat: number;
}

export function readTransportModes(stored: readonly HostTransportMode[]): TransportChoice {
  const sizeOf = (name: string) => stored.find(({ type }) => type === name)?.size || USUAL_SIZE;
  const modes = stored.map(({ type, what }) => (type === 'Other' ? (what ?? '') : type));
  return { modes: modes.length > 0 ? modes : USUAL, car: sizeOf('Car'), boat: sizeOf('Boat') };
}

export const writeTransportModes = ({ modes, car, boat }: TransportChoice): HostTransportMode[] =>
  modes.map((mode) => ({
    type: isOption(mode) ? mode : 'Other',
    size: mode === 'Car' ? car : mode === 'Boat' ? boat : null,
    what: isOption(mode) ? null : mode,
  }));

export const ownModes = (modes: readonly string[]) => modes.filter((mode) => !isOption(mode));
