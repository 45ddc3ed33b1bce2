/*
 * Draws one of several information pages, chosen by the second word of the path. That word picks
 * the title and description from INFORMATION_PAGES and the body from CONTENTS, and the teaser
 * block follows below each of them.
 */
import { useEffect, type ReactNode } from 'react';
import { browserHistory } from 'core/navigation/history';
import { wordsOf } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import { INFORMATION_PAGES } from 'modules/online/information-pages';
import { Head } from 'modules/page/components/Head';
import { Page } from 'modules/page/components/Page';
import { HelpBlock } from '../components/information/HelpBlock';
import { HowItWorks } from '../components/information/HowItWorks';
import { OnlineFaq } from '../components/information/OnlineFaq';
import { OnlineTeaserBlock } from '../components/information/OnlineTeaserBlock';

type PageName = keyof typeof INFORMATION_PAGES;

/**
 * The Record type demands a body for each key of INFORMATION_PAGES, so a new page needs an entry
 * in both.
 */
const CONTENTS: Readonly<Record<PageName, () => ReactNode>> = {
  'how-it-works': HowItWorks,
  faq: OnlineFaq,
  help: () => <HelpBlock />,
};

/** How booking an online experience works, what guests ask, and who helps them. */
export default function OnlineInformationPage() {
  // The cast checks nothing. Routes must lead here only with a key of INFORMATION_PAGES, or the
  // destructuring below throws.
  const name = wordsOf(useLocation().pathname)[1] as PageName;
  // Other pages below the same address keep their place.
  useEffect(() => {
    // Going back or forward is a POP and leaves the scroll position alone.
    if (browserHistory.action === 'PUSH') window.scrollTo(0, 0);
  }, [name]);
  const { title, text } = INFORMATION_PAGES[name];
  const Content = CONTENTS[name];
  return (
    <Page column="none" lang="en" title={title}>
      <Head>
        <meta name="description" content={text} />
      </Head>
      <Content />
      <OnlineTeaserBlock />
    </Page>
  );
}
