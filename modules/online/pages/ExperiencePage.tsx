/*
 * Joins the general experience page with the two views that only online experiences need, one for
 * narrow and one for wide windows.
 */
import { lazyView } from 'core/browser/lazy-view';
import { importWithRetry } from 'core/browser/import-with-retry';
import { layoutReady } from 'modules/experience/components/page/ExperienceLayout';
import { ExperiencePage } from 'modules/experience/components/page/ExperiencePage';

export const ready = layoutReady;

/**
 * Built once, outside the component: lazy views made while rendering would be new component types
 * each time and lose their state.
 */
const online = {
  narrow: lazyView(() => importWithRetry(() => import('../components/page/MobileOnlineExperiencePage'))),
  wide: lazyView(() => importWithRetry(() => import('../components/page/OnlineExperiencePage'))),
};

/** An experience of either kind: it takes place somewhere, or online. */
export default () => <ExperiencePage online={online} />;
