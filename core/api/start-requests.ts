import { address, withQueryValues } from 'core/http/address';

/** Addresses of what pages begin with. The start page asks for them while the program is still on its way. */

export const approvedLocationsAddress = () => address`/api/v1/locations/approved`;

/** Who is logged in, by the session's cookie. */
export const sessionAddress = () => address`/api/v2/authentication/token`;

/** The account in use. */
export const accountAddress = () => address`/api/v1/account`;

/** `live` reads past the backend's cache. */
export const experienceAddress = (id: string, lang: string, live = false) =>
  withQueryValues(address`/api/v3/experience/${id}`, { lang, live: live ? 'true' : undefined });

/** A host as everybody may see them, by the name in their address or by id. */
export const publicHostAddress = (key: string, lang: string) => withQueryValues(address`/api/v1/hosts/${key}`, { lang });

/** What a host offers, as far as their page shows it. */
export const hostExperiencesAddress = (key: string, lang: string) =>
  withQueryValues(address`/api/v1/host/experiences/${key}`, { page: 1, pageSize: 30, lang });
