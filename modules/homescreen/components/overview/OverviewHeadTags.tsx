import type { ComponentProps } from 'react';
import { Head } from 'modules/page/components/Head';
import { ShareHead } from 'modules/page/components/ShareHead';

/** For links to the page; search engines find the searches behind it instead. */
export const OverviewHeadTags = (page: Required<Pick<ComponentProps<typeof ShareHead>, 'title' | 'description' | 'image'>>) => (
  <>
    <Head>
      <title>Tavendi</title>
      <meta name="robots" content="noindex, nofollow" />
    </Head>
    <ShareHead {...page} gravity="faces" />
  </>
);
