/*
 * Shows the app invitation as a band and as a card; an app build draws neither.
 */
import type { Examples } from 'modules/ui/examples';
import { AppDownloadBlock } from './AppDownloadBlock';

const examples: Examples = {
  title: 'App download',
  cases: {
    'Across the page': <AppDownloadBlock page="Homepage" />,
    'Within a page': <AppDownloadBlock isCompact page="HostPage" />,
  },
};
export default examples;
