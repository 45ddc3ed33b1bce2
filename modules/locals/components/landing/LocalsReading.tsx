/*
 * Puts articles about a place above a list of links to related searches. The articles are looked
 * up by a uid taken from the address, while the links are worked out from the filters and the
 * aggregations of the answer. The links therefore stand whether or not any article arrives.
 */
import { uidFromPath } from 'core/content/links';
import { useLocationPage } from 'core/content/use-location-page';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import type { HostSearchResult } from 'core/records/host';
import { LoadFailed } from 'modules/page/components/Loaded';
import { RichTextView } from 'modules/page/components/RichTextView';
import { ArticleList } from 'modules/discovery/components/text/ArticleList';
import { LinkList } from 'modules/discovery/components/text/LinkList';
import { buildLocalsInterlinks } from 'modules/locals/locals-links';
import { placeNameOf } from 'modules/locals/place-name';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import styles from './LocalsReading.module.css';

interface Props {
  filterObject: LocalsSearchFilters;
  found: HostSearchResult;
}

/** What editors wrote about the place, in English alone, and the ways on. */
export function LocalsReading({ filterObject, found }: Props) {
  const { t, language } = useTranslation();
  const uid = uidFromPath(useLocation().pathname);
  // The hook runs on each render, as hooks must, and shouldFetch holds the request back unless the
  // language is English and the path yields a uid.
  const { articles, retry } = useLocationPage({ uid, shouldFetch: language === 'en' && !!uid });
  // A retry function is present when there is something to try again, and its notice stands above
  // the rest without replacing it.
  return (
    <>
      {retry && <LoadFailed retry={retry} />}
      {articles.length > 0 && (
        <div className={styles.Block}>
          <ArticleList articles={articles.map(({ title, content }) => ({ title, content: <RichTextView text={content} /> }))} />
        </div>
      )}
      <section className={styles.Block}>
        <LinkList
          title={t('LocalSearch.Interlinking.title', { area: placeNameOf(filterObject) })}
          links={buildLocalsInterlinks(filterObject, found.results.aggregations)}
        />
      </section>
    </>
  );
}
