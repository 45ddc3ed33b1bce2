/*
 * Puts one JSON-LD script into Head for each hit, keyed by the hit's id, with the text that
 * buildProductJsonLd makes from the experience in `_source`.
 */
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import { buildProductJsonLd } from 'modules/experience/product-json-ld';
import { Head } from 'modules/page/components/Head';

/** Tells search engines of each experience that was found. */
export default function ProductRecords({ hits }: { hits: readonly SearchHit<Experience>[] }) {
  return (
    <Head>
      {hits.map(({ _id, _source }) => (
        <script key={_id} type="application/ld+json">
          {buildProductJsonLd(_source)}
        </script>
      ))}
    </Head>
  );
}
