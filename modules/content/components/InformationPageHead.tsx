/*
 * Fills the head of an information page from its document: title, description, links to its
 * translations and a record in JSON-LD. The cleaned description goes into both the meta tag and
 * the record, so the two can't differ.
 */
import type { ContentDocument } from 'core/records/content';
import type { InformationData } from 'core/records/information';
import { Head, StatusCode, toJsonLd } from 'modules/page/components/Head';
import { CmsPreviewToolbar } from './CmsPreviewToolbar';

interface Props {
  /** By which the page was asked for. */
  uid: string;
  document: ContentDocument<InformationData>;
}

/** Tells search engines of a page of information, and of it in other languages. */
export function InformationPageHead({ uid, document }: Props) {
  const { data, alternate_languages = [], first_publication_date, last_publication_date } = document;
  // Each line break becomes one blank. `\r\n` is tried first, or such a pair would leave two. An
  // empty description ends up as `undefined`, like a missing one.
  const description = data.description?.replace(/\r\n|\r|\n/g, ' ') || undefined;
  const record = {
    description,
    '@context': 'http://schema.org',
    '@type': 'AboutPage',
    name: data.pagetitle,
    dateCreated: first_publication_date,
    dateModified: last_publication_date,
  };
  // A translation with the `lang` `de-de` and the uid `hilfe` is linked as `/de/info/hilfe/`: the
  // first two letters make the prefix, while `hrefLang` keeps the full code.
  return (
    <>
      <CmsPreviewToolbar v2 />
      <Head>
        <title>{data.pagetitle}</title>
        <meta name="description" content={description} />
        <link rel="alternate" hrefLang="x-default" href={`/info/${uid}/`} />
        {alternate_languages.map(({ lang, uid: translated }) => (
          <link key={lang} rel="alternate" hrefLang={lang} href={`/${lang.slice(0, 2)}/info/${translated}/`} />
        ))}
        <script type="application/ld+json">{toJsonLd(record)}</script>
      </Head>
      <StatusCode code="200" />
    </>
  );
}
