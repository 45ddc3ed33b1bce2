import { useState } from 'react';
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { serviceSettings } from 'core/settings/services';
import { Head } from 'modules/page/components/Head';

declare global {
  interface Window {
    /** Tells the toolbar of the content service which repository the page shows. */
    prismic?: { endpoint: string };
  }
}

/** The content service's bar, for editors who look at what isn't published yet. `v2`: on pages made of articles, not of places. */
export const CmsPreviewToolbar = IncludeOnPlatforms(['marzel'])(function CmsPreviewToolbar({ v2 = false }: { v2?: boolean }) {
  useState(() => (window.prismic = { endpoint: v2 ? serviceSettings.articlesContent : serviceSettings.placesContent }));
  return (
    <Head>
      <script async src={serviceSettings.contentToolbar} />
    </Head>
  );
});
