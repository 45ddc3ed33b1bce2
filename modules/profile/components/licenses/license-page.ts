import { OVER_ITS_PAGE } from 'core/navigation/location-state';

export const LICENSE_PAGE = '/host/profile/license/';

/** Opens a dialog of the page. */
export const toDialog = (path: string) => ({ to: `${LICENSE_PAGE}${path}/`, state: OVER_ITS_PAGE });
