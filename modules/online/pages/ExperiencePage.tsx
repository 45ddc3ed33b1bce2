import { onDemand } from 'core/browser/on-demand';
import { untilThere } from 'core/browser/until-there';
import { layoutReady } from 'modules/experience/components/page/ExperienceLayout';
import { ExperiencePage } from 'modules/experience/components/page/ExperiencePage';

export const ready = layoutReady;

const online = {
  narrow: onDemand(() => untilThere(() => import('../components/page/MobileOnlineExperiencePage'))),
  wide: onDemand(() => untilThere(() => import('../components/page/OnlineExperiencePage'))),
};

/** An experience of either kind: it takes place somewhere, or online. */
export default () => <ExperiencePage online={online} />;
