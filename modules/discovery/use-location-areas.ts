import { getLocationAreas } from 'core/api/locations';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { fromLocationArea } from './destination-tile';

const locationAreas = question(async (country: string) => (await getLocationAreas(country)).map(fromLocationArea));

/** The places of a country; asked for once in a run of the program. */
export const useLocationAreas = (country: string) => useLoad(locationAreas(country), { staleTime: Infinity, enabled: !!country });
