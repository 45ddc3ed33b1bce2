import { useEffect, useState } from 'react';
import { initPreview } from 'core/content/preview';
import { Logger } from 'core/http/logger';
import { Redirect } from 'core/navigation/redirect';
import { Switch, useLocation } from 'core/navigation/router';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { CmsPreviewToolbar } from '../components/CmsPreviewToolbar';
import { LocationPageDebugView } from '../components/LocationPageDebugView';

/** Where the content service sends editors: leads on to the page of the document that they preview. */
function PreviewStart() {
  const { pathname, search } = useLocation();
  const [redirectUrl, setRedirectUrl] = useState<string>();
  useEffect(() => {
    initPreview(new URLSearchParams(search)).then(setRedirectUrl, (failure) =>
      Logger.error('A preview could not begin', String(failure)),
    );
    // Once: the address stays as it is until the redirect.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
  return (
    <PageContainer>
      <CmsPreviewToolbar v2={pathname.includes('previewv2')} />
      {redirectUrl ? <Redirect to={redirectUrl} /> : <p>Loading Prismic Previews...</p>}
    </PageContainer>
  );
}

const routes = [
  { path: ['/prismic/preview', '/prismic/previewv2'], exact: true, render: () => <PreviewStart /> },
  { render: () => <LocationPageDebugView /> },
];

/** For editors of the content service, who look at what isn't published yet. */
export default function ContentPreviewPage() {
  return <Switch routes={routes} location={useLocation()} />;
}
