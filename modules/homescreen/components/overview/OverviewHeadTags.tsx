import type { ComponentProps } from 'react';
import { Head } from 'modules/page/components/Head';
import { ShareHead } from 'modules/page/components/ShareHead';
import { Title } from 'modules/page/components/Title';

/** For links to the page; search engines find the searches behind it instead. */
export const OverviewHeadTags = (page: Required<Pick<ComponentProps<typeof ShareHead>, 'title' | 'description' | 'image'>>) => (
  <>
    <Title>{page.title}</Title>
    <Head>
      <meta name="robots" content="noindex, nofollow" />
    </Head>
    <ShareHead {...page} gravity="faces" />
  </>
);
