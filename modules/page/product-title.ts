import { platformTests } from 'platform/device';

const SUFFIX = ' - Tavendi';

/** A document's title as the web build shows it: signed with the product's name. */
export function withProductName(title: string) {
  if (platformTests.isAppBuild()) return title;
  if (!title) return 'Tavendi';
  return title.endsWith(SUFFIX) ? title : title + SUFFIX;
}
