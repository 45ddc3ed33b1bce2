import { IncludeOnPlatforms } from 'core/browser/platforms';
import type { Experience } from 'core/records/experience';
import { buildProductJsonLd } from 'modules/experience/product-json-ld';
import { Head } from 'modules/page/components/Head';

/** Tells search engines about one experience. */
export const ProductJsonLd = IncludeOnPlatforms(['marzel', 'server'])(({ experience }: { experience: Experience }) => (
  <Head>
    <script type="application/ld+json">{buildProductJsonLd(experience)}</script>
  </Head>
));
