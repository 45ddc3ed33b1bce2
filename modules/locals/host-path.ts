/** The public page of a host, or what lies below it, such as "pictures/". */
export const hostPath = (prettyUrl: string, below = '') => `/host/${encodeURIComponent(prettyUrl)}/${below}`;
