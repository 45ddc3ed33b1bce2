import type { Experience } from 'core/records/experience';

/** The address of an experience ends in its short id, usually behind a slug and a "-". */
export const extractShortId = (routeId: string) => routeId.slice(routeId.lastIndexOf('-') + 1);
export const isShortId = (text: string) => /^[\da-f]{8}$/i.test(text);
export const getIdTail = (text: string) => text.slice(-8).toLowerCase();

/** The address of an experience's page, or of one below it ("locals/"). */
export const experiencePath = ({ pretty_url }: Pick<Experience, 'pretty_url'>, below = '') =>
  `/experience/${encodeURIComponent(pretty_url)}/${below}`;
