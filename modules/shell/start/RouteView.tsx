import { useState, type ReactNode } from 'react';
import type { RouteParams } from 'core/navigation/find-route';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { Redirect } from 'core/navigation/redirect';
import { Switch, useLocation, useParams, type Route } from 'core/navigation/router';
import { ForAccount } from 'modules/auth/components/ForAccount';
import { LoggedInRoute } from 'modules/auth/components/LoggedInRoute';
import { WayHome } from 'modules/auth/components/WayHome';
import { useAccount } from 'modules/auth/use-account';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { BrandHeader } from 'modules/page/components/BrandHeader';
import { PageBody } from 'modules/page/components/PageBody';
import { PageRoute } from '../components/PageRoute';
import { pageOf } from './pages';
import type { RouteEntry } from './routes';

const fillPattern = (pattern: string, params: RouteParams) =>
  pattern.replace(/:(\w+)/g, (_, name: string) => encodeURIComponent(params[name] ?? '')).replace('*', () => params['*'] ?? '');

function RedirectView({ to }: { to: string }) {
  const params = useParams();
  const { search, hash, state } = useLocation();
  return <Redirect to={{ pathname: fillPattern(to, params), search, hash, state }} />;
}

/** Around what stands there before somebody may see the page. */
const GuardFrame = ({ children }: { children: ReactNode }) => (
  <>
    <WayHome />
    <PageBody>{children}</PageBody>
  </>
);

/**
 * Pages for some people: the others are told to log in, or sent home. So is who has become another host in another window: most
 * of these pages name nobody, and would turn into that host's unseen. After a log-out they open for whoever logs in next.
 */
function GuardedView({ entry }: { entry: RouteEntry & { kind: 'guarded' } }) {
  const location = useLocation();
  const { account: current, loading } = useAccount();
  const [cameAs, setCameAs] = useState(current?.id);
  if (!loading && !cameAs !== !current) setCameAs(current?.id);
  return (
    <ForAccount frame={GuardFrame}>
      {(account, { realAccountId }) =>
        account.id === (cameAs ?? account.id) && entry.isFor({ account, realAccountId }) ? (
          <>
            <Switch routes={toRoutes(entry.routes)} location={location} />
            {entry.hasSpacer && <PushDown />}
          </>
        ) : (
          <Redirect to={withCurrentLanguagePrefix('/')} />
        )
      }
    </ForAccount>
  );
}

/** How a line of the table is drawn. */
function viewOf(entry: RouteEntry): () => ReactNode {
  switch (entry.kind) {
    case 'redirect':
      return () => <RedirectView to={entry.to} />;
    case 'guarded':
      return () => <GuardedView entry={entry} />;
  }
  const OwnPage = pageOf(entry.page);
  const Page = entry.kind === 'logged-in' ? () => <LoggedInRoute component={OwnPage} /> : OwnPage;
  const { layer } = entry;
  if (entry.kind === 'plain' || !entry.flags) {
    return () => (
      <>
        {(layer === 'form' || layer === 'wide') && <BrandHeader />}
        <PageBody layer={layer}>
          <Page />
        </PageBody>
      </>
    );
  }
  const Overlay = entry.kind === 'page' && entry.overlay && pageOf(entry.overlay);
  return () => <PageRoute component={Page} layer={layer} overlay={Overlay && <Overlay />} {...entry.flags} />;
}

const made = new WeakMap<readonly RouteEntry[], Route[]>();

/** A table as a switch takes it; made once for each table. */
export function toRoutes(entries: readonly RouteEntry[]): Route[] {
  const known = made.get(entries);
  if (known) return known;
  const routes = entries.map((entry) => ({ path: entry.path, exact: entry.exact, render: viewOf(entry) }));
  made.set(entries, routes);
  return routes;
}
