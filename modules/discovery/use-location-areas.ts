import { getLocationAreas } from 'core/api/locations';
import { useLoad } from 'core/queries/use-load';
import { fromLocationArea } from './destination-tile';

const readTiles = async (country: string) => (await getLocationAreas(country)).map(fromLocationArea);

/** The places of a country; asked for once in a run of the program. */
export const useLocationAreas = (country: string) =>
  useLoad(['location areas', country], () => readTiles(country), { staleTime: Infinity, enabled: !!country });
