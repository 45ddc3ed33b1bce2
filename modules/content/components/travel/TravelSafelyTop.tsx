/*
 * Draws the shared opening of a document from its record: head tags, breadcrumbs, time of last
 * publication and heading.
 */
import { lineOf } from 'core/content/rich-text';
import type { ContentDocument, TravelSafelyData } from 'core/records/content';
import { LastUpdate } from './LastUpdate';
import { TravelSafelyBreadcrumbs } from './TravelSafelyBreadcrumbs';
import { TravelSafelyHead } from './TravelSafelyHead';
import { TravelSafelyTitle } from './TravelSafelyTitle';

/** With what every document on travelling safely begins. */
export function TravelSafelyTop({ document }: { document: ContentDocument<TravelSafelyData> }) {
  const { uid, data, last_publication_date } = document;
  // Made into a line once, so that the breadcrumb and the heading show the same words. The title
  // of the window comes from meta_title instead.
  const title = lineOf(data.title);
  return (
    <>
      <TravelSafelyHead {...data} />
      <TravelSafelyBreadcrumbs id={uid} category={data.category} title={title} />
      <LastUpdate date={last_publication_date} />
      <TravelSafelyTitle>{title}</TravelSafelyTitle>
    </>
  );
}
