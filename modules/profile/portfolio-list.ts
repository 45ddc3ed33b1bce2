import { getPortfolioList } from 'core/api/portfolio';
import { question } from 'core/queries/question';
import type { PortfolioListName } from 'core/records/portfolio';
import { logRequest } from 'core/store/log-dispatch';

/** What the console calls reading each of them. */
const ACTIONS = {
  expertise: 'GET_EXPERTISES',
  languages: 'GET_LANGUAGES',
  'transport-modes': 'FETCH_DETAILS',
  'hosting-hours': 'GET_HOSTING_HOURS',
  licenses: 'GET_LICENSES',
} as const satisfies Record<PortfolioListName, string>;

/** One of the lists that a host keeps about themselves, the same for all views. */
export const portfolioList = question(<Name extends PortfolioListName>(hostId: string, name: Name) =>
  logRequest(ACTIONS[name], () => getPortfolioList(hostId, name)),
);
