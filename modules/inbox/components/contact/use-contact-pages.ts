import { browserHistory, type Target } from 'core/navigation/history';
import { useIsOverPage, useLocation, useParams } from 'core/navigation/router';
import { useHost } from 'modules/experience/use-host';

type ContactPage = 'personalize-offer' | 'ask-me-anything' | 'sending' | 'success';

const OVER_PAGE = { modal: true };

/** The ways between the pages of writing to a host. They lie side by side, below the page on which the host was found. */
export function useContactPages() {
  const { pathname, search } = useLocation();
  const isOverPage = useIsOverPage();
  const above = pathname.slice(0, pathname.lastIndexOf('/contact/') + 1);
  const pageOf = (page: ContactPage, query = search): Target => ({
    pathname: pathname.replace(/[^/]+\/?$/, `${page}/`),
    search: query,
  });
  return {
    push: (page: ContactPage, query?: string) => browserHistory.push(pageOf(page, query), OVER_PAGE),
    replace: (page: ContactPage, query?: string) => browserHistory.replace(pageOf(page, query), isOverPage ? OVER_PAGE : null),
    /** Back to where the guest came from. */
    close() {
      if (isOverPage) browserHistory.goBack(above);
      else browserHistory.replace({ pathname: above, search });
    },
    /** The same once there is nothing to go back to but the filled form. */
    leave() {
      const { under } = browserHistory.screen;
      browserHistory.replace(under && !under.pathname.includes('/contact/') ? under : { pathname: above, search });
    },
  };
}

/** The account id of the host whom the address names; nothing until it is known. */
export function useRecipientId() {
  const { hostId, pretty_url = '' } = useParams();
  const { status, data } = useHost(hostId ? '' : pretty_url);
  return { id: hostId ?? data?.id, status };
}
