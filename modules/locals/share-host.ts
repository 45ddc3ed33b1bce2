import { settings } from 'core/settings';

export const SHARE_TEXT = 'Check out this Tavendi profile';

/** The address that people hand on: short, and in nobody's language. */
export const shareUrlOf = (prettyUrl: string) => `${settings.productOrigin}/host/${encodeURIComponent(prettyUrl)}`;
