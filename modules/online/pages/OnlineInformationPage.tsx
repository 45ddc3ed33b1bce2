import { useEffect, type ReactNode } from 'react';
import { browserHistory } from 'core/navigation/history';
import { wordsOf } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import { Page } from 'modules/page/components/Page';
import { HelpBlock } from '../components/information/HelpBlock';
import { HowItWorks } from '../components/information/HowItWorks';
import { OnlineFaq } from '../components/information/OnlineFaq';
import { OnlineTeaserBlock } from '../components/information/OnlineTeaserBlock';

const PAGES: Readonly<Record<string, { title: string; Content: () => ReactNode }>> = {
  'how-it-works': { title: 'How it works', Content: HowItWorks },
  faq: { title: 'F.A.Q.', Content: OnlineFaq },
  help: { title: 'Help', Content: () => <HelpBlock /> },
};

/** How booking an online experience works, what guests ask, and who helps them. */
export default function OnlineInformationPage() {
  const [, name = ''] = wordsOf(useLocation().pathname);
  // Other pages below the same address keep their place.
  useEffect(() => {
    if (browserHistory.action === 'PUSH') window.scrollTo(0, 0);
  }, [name]);
  const { title, Content } = PAGES[name]!;
  return (
    <Page column="none" lang="en" title={title}>
      <Content />
      <OnlineTeaserBlock />
    </Page>
  );
}
