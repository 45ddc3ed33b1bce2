import NotFoundPage from '../pages/NotFoundPage';
import { PageRoute } from './PageRoute';

/** For screens that draw their own frame, and find that there is nothing to draw. Others show the page alone. */
export const NotFoundRoute = () => <PageRoute component={NotFoundPage} showSearchInNavbar />;
