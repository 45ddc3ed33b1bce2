import type { PortfolioListName } from 'core/records/portfolio';

/** By which all views share what they read of a host's portfolio. */
export const portfolioKey = (hostId: string, name: PortfolioListName | 'permissions') => ['portfolio', hostId, name];
