/*
 * Builds one list of crumbs and uses it twice: for the trail on screen and for the structured data
 * that search engines read. A crumb added to the list therefore turns up in both, in the same
 * place.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { localizePath } from 'core/navigation/localized-path';
import type { TravelSafelyData } from 'core/records/content';
import { Trail } from 'modules/page/components/Breadcrumbs';
import { Head, toJsonLd } from 'modules/page/components/Head';
import styles from './TravelSafelyBreadcrumbs.module.css';

interface Props {
  /**
   * In the singular; the added "s" serves both the address and the translation key, so
   * "destination" gives "/travel-safely/destinations/" and "TravelSafely.Trail.destinations".
   */
  category: TravelSafelyData['category'];
  /** Of the document on screen; without one, the overview of its kind is. */
  id?: string;
  /**
   * Used only together with an id.
   */
  title?: string;
}

const HOME = '/travel-safely/';

/** Where a page on travelling safely stands. */
export function TravelSafelyBreadcrumbs({ category, id, title = '' }: Props) {
  const { t } = useTranslation();
  const overview = `${HOME}${category}s/`;
  const crumbs = [
    { text: t('TravelSafely.Trail.home'), path: HOME },
    { text: t(`TravelSafely.Trail.${category}s`), path: overview },
    ...(id ? [{ text: title, path: `${overview}${id}` }] : []),
  ];
  // Positions count from 1, and each path is localized and given the origin to make a full
  // address.
  const itemListElement = crumbs.map(({ text, path }, i) => ({
    '@type': 'ListItem',
    position: i + 1,
    name: text,
    item: window.location.origin + localizePath(path),
  }));
  return (
    <>
      <Head>
        <script type="application/ld+json">
          {toJsonLd({ '@context': 'https://schema.org', '@type': 'BreadcrumbList', itemListElement })}
        </script>
      </Head>
      <Trail paths={crumbs} className={styles.Trail} />
    </>
  );
}
