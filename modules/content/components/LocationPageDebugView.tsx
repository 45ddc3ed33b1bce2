/*
 * Lists the raw content of one place for editors: things to do, then articles, then links to other
 * pages. The path gives the uid, the uid gives the document, and the three lists are drawn as they
 * come, with no layout of the real page. The toolbar stands without `v2`, so that it looks into
 * the repository of places and not into that of articles.
 */
import { uidFromPath } from 'core/content/links';
import { useLocationPage } from 'core/content/use-location-page';
import { useLocation } from 'core/navigation/router';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { CmsPreviewToolbar } from './CmsPreviewToolbar';
import styles from './LocationPageDebugView.module.css';
import { RichTextView } from 'modules/page/components/RichTextView';

/** Everything that editors have written for one place, as they know it: in the order of their form. */
export function LocationPageDebugView() {
  const { pathname } = useLocation();
  // What names the place is read from the path after `/prismic/`, so this view has to be routed
  // below that prefix.
  const uid = uidFromPath(pathname, ['/prismic/']);
  const { documentId, topThingsToDo, articles, interlinking } = useLocationPage({ uid, shouldFetch: true });
  // `data-wio-id` tells the Prismic toolbar which document the marked part belongs to. Titles
  // serve as keys in each section, and addresses in each column of links, so they should differ
  // there: React warns of equal keys and may mix up their elements. The numbers before the titles
  // count from 1.
  return (
    <PageContainer className={styles.Page}>
      <CmsPreviewToolbar />
      <div data-wio-id={documentId}>
        <section>
          <h2>Top things to do data</h2>
          {topThingsToDo.map(({ title, description }, i) => (
            <div key={title}>
              <h3>
                {i + 1}: {title}
              </h3>
              <RichTextView text={description} />
            </div>
          ))}
        </section>
        <section>
          <h2>Article data</h2>
          {articles.map(({ title, content }, i) => (
            <div key={title}>
              <h3>
                {i + 1}: {title}
              </h3>
              <div className={styles.ArticleContent}>
                <RichTextView text={content} />
              </div>
            </div>
          ))}
        </section>
        <section>
          <h2>Interlinking data</h2>
          {interlinking.map(({ title, linkColumns }) => (
            <div key={title}>
              <h3>{title}</h3>
              <div className={styles.Columns}>
                {linkColumns.map((links, i) => (
                  <ul key={i}>
                    {links.map(({ url, title: text }) => (
                      <li key={url}>
                        <a href={url}>{text}</a>
                      </li>
                    ))}
                  </ul>
                ))}
              </div>
            </div>
          ))}
        </section>
      </div>
    </PageContainer>
  );
}
