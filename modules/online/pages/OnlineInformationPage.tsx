import { useEffect, type ReactNode } from 'react';
import { browserHistory } from 'core/navigation/history';
import { wordsOf } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import { OnlineResultsFrame } from 'modules/online/results-frame';
import { HelpBlock } from '../components/information/HelpBlock';
import { HowItWorks } from '../components/information/HowItWorks';
import { OnlineFaq } from '../components/information/OnlineFaq';
import { OnlineTeaserBlock } from '../components/information/OnlineTeaserBlock';
import '../components/OnlineResultsProvider'; // so that the browser asks for both at once

export const ready = OnlineResultsFrame.fetch();

const PAGES: Readonly<Record<string, () => ReactNode>> = {
  'how-it-works': () => <HowItWorks />,
  faq: () => <OnlineFaq />,
  help: () => <HelpBlock />,
};

/** How booking an online experience works, what guests ask, and who helps them. */
export default function OnlineInformationPage() {
  const [, name = ''] = wordsOf(useLocation().pathname);
  // Other pages below the same address keep their place.
  useEffect(() => {
    if (browserHistory.action === 'PUSH') window.scrollTo(0, 0);
  }, [name]);
  return (
    <>
      {PAGES[name]?.()}
      <OnlineTeaserBlock />
    </>
  );
}
