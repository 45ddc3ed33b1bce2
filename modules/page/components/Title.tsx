import { withProductName } from '../product-title';
import { Head } from './Head';

/** The document's title, signed with the product's name. What opened last goes before the page around it. */
export const Title = ({ children }: { children: string }) => (
  <Head>
    <title>{withProductName(children)}</title>
  </Head>
);
