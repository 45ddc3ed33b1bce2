/*
 * Lays out a page that lists the documents of one category as links. Head, breadcrumbs and title
 * don't wait for the documents; only the list stands inside Loaded. A link is made of the category
 * and the document's uid, so "destination" and "italy" lead to
 * "/travel-safely/destinations/italy/".
 */
import type { ReactNode } from 'react';
import { useTravelSafelyArticles } from 'core/content/use-travel-safely-articles';
import type { ContentDocument, TravelSafelyData } from 'core/records/content';
import { Loaded } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { Link } from 'modules/ui/components/buttons/Link';
import { TravelSafelyBreadcrumbs } from './TravelSafelyBreadcrumbs';
import { TravelSafelyOverviewHead } from './TravelSafelyHead';
import styles from './TravelSafelyOverview.module.css';
import { TravelSafelyTitle } from './TravelSafelyTitle';

interface Props {
  category: TravelSafelyData['category'];
  /** Of the window. */
  headTitle: string;
  /**
   * The heading on the page, which may differ from the title of the window.
   */
  title: string;
  /**
   * May return an empty string; the link then shows the uid of the document instead.
   */
  nameOf: (document: ContentDocument<TravelSafelyData>) => string;
  /** A link that stands below the others, whatever becomes of them. */
  last?: ReactNode;
}

/** Leads to all documents of a kind. */
export const TravelSafelyOverview = ({ category, headTitle, title, nameOf, last }: Props) => (
  <Page>
    <TravelSafelyOverviewHead title={headTitle} />
    <TravelSafelyBreadcrumbs category={category} />
    <div className={styles.Title}>
      <TravelSafelyTitle>{title}</TravelSafelyTitle>
    </div>
    <Loaded isMain from={useTravelSafelyArticles(category)}>
      {(documents) => (
        <ul className={styles.List}>
          {documents.map((document) => (
            <li key={document.uid}>
              <Link to={`/travel-safely/${category}s/${document.uid}/`}>{nameOf(document) || document.uid}</Link>
            </li>
          ))}
        </ul>
      )}
    </Loaded>
    {last && <div className={styles.List}>{last}</div>}
  </Page>
);
