import type { SearchResult } from 'modules/search/search-store';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { AboutTavendi } from './AboutTavendi';
import { LandingHeader } from './LandingHeader';

/** Says which place or theme a landing page is about. */
export const ThemeHeader = ({ result: { title, titleKeys, seapage } }: { result: SearchResult }) => (
  <LandingHeader title={{ text: title, translateKey: titleKeys[0] }} content={seapage}>
    <LinkButton invertedBorder to="/brand-video/" state={{ modal: true }}>
      <AboutTavendi />
    </LinkButton>
  </LandingHeader>
);
