import { useEffect } from 'react';
import { initPreview } from 'core/content/preview';
import { Switch, useLocation } from 'core/navigation/router';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { Loaded } from 'modules/page/components/Loaded';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { CmsPreviewToolbar } from '../components/CmsPreviewToolbar';
import { LocationPageDebugView } from '../components/LocationPageDebugView';

const previewedPage = question((search: string) => initPreview(new URLSearchParams(search)));

const WAITING = <p>Loading Prismic Previews...</p>;

/** Loads the page anew: the document may be in another language than the program. */
function Opening({ path }: { path: string }) {
  useEffect(() => window.location.replace(path), [path]);
  return WAITING;
}

/** Where the content service sends editors: leads on to the page of the document that they preview. */
function CmsPreviewPage() {
  const { pathname, search } = useLocation();
  return (
    <PageContainer>
      <CmsPreviewToolbar v2={pathname.includes('previewv2')} />
      <Loaded from={useLoad(previewedPage(search))} skeleton={WAITING}>
        {(path) => <Opening path={path} />}
      </Loaded>
    </PageContainer>
  );
}

const routes = [
  { path: ['/prismic/preview', '/prismic/previewv2'], exact: true, render: () => <CmsPreviewPage /> },
  { render: () => <LocationPageDebugView /> },
];

/** For editors of the content service, who look at what isn't published yet. */
export default function PrismicMain() {
  return <Switch routes={routes} location={useLocation()} />;
}
