/*
 * Chooses among four layouts for a loaded experience, by the width of the window and by whether it
 * takes place online, and prepares the props that the two offline ones share. The offline layouts
 * are chunks of their own, and the one for the present width is requested as soon as this module
 * runs. The online ones arrive through a prop. Until the chosen layout is there, `Suspense` shows
 * the skeleton.
 */
import clsx from 'clsx';
import { Suspense, useState, type ComponentType } from 'react';
import { lazyView } from 'core/browser/lazy-view';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useQueryValues } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { getPageSubject, type PageSubject } from 'modules/experience/page-subject';
import { B2B_PARTNERS, type B2BPartner } from 'modules/experience/partners';
import { useContactForm } from 'modules/experience/use-contact-form';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { ExperienceAdmin } from '../admin/ExperienceAdmin';
import styles from './ExperienceLayout.module.css';
import { ExperiencePageHead } from './ExperiencePageHead';
import { ExperiencePageSkeleton } from './ExperiencePageSkeleton';

/** From how many pixels on the page has columns. */
export const WIDE = 992;
/**
 * Kept apart so that a window loads only the layout it needs. The other one follows when a resize
 * crosses 992 pixels.
 */
const MobileExperiencePage = lazyView(() => importWithRetry(() => import('./MobileExperiencePage')));
const DesktopExperiencePage = lazyView(() => importWithRetry(() => import('./DesktopExperiencePage')));
/** The layout comes together with the experience, not after it. */
export const layoutReady = (window.innerWidth < WIDE ? MobileExperiencePage : DesktopExperiencePage).fetch();

/**
 * `fetch` lets `ExperiencePage` load such a layout before it is first drawn.
 */
type OnlineLayout = ComponentType<{ experience: Experience }> & { fetch: () => Promise<unknown> };
/** How experiences look that take place online. They come from the area that knows them. */
export type OnlineLayouts = Record<'narrow' | 'wide', OnlineLayout>;

export interface LayoutProps {
  subject: PageSubject;
  /** Published once, but not bookable now. */
  isInactive: boolean;
  /**
   * Has at least one entry, as the safety highlight is appended to those of the experience.
   */
  highlights: readonly string[];
  /** The company whose experience it is. */
  partner?: B2BPartner;
  goToContactForm: () => void;
}

/** A loaded experience, laid out for the window. */
export function ExperienceLayout({ experience, online }: { experience: Experience; online: OnlineLayouts }) {
  const { t } = useTranslation();
  const isNarrow = useIsMobile(WIDE);
  // Held in state so that the answer of the first render stands, and a later resize or navigation
  // can't switch the animation while the page is open. Going back to a page is not a `PUSH` and so
  // doesn't animate.
  const [animate] = useState(() => browserHistory.action === 'PUSH' && window.innerWidth < 768);
  const hostId = useQueryValues().get('hostId');
  const isOnline = experience.experienceType === 'online';
  const isInactive = !!experience.wasPublishedIsStillApproved;
  // Makes tags comparable with company ids: the tag "big tours" matches the id "big-tours". The
  // first match in the order of `B2B_PARTNERS` wins, and without one `partner` is undefined.
  const companies = experience.tags.map((tag) => tag.replaceAll(' ', '-'));
  const layout: LayoutProps = {
    subject: getPageSubject(experience, hostId),
    isInactive,
    highlights: [...experience.lists.highlights, t('Experience.Highlights.safetyHighlight')],
    partner: B2B_PARTNERS.find(({ companyId }) => companies.includes(companyId)),
    goToContactForm: useContactForm(experience),
  };
  // The key starts everything inside anew for another experience, so that state such as the
  // measured box height doesn't carry over.
  return (
    <>
      <ExperiencePageHead experience={experience} />
      <Suspense key={experience.id} fallback={<ExperiencePageSkeleton isOnline={isOnline} />}>
        {isNarrow ? (
          <div className={clsx(animate && styles.animate)}>
            {isOnline ? <online.narrow experience={experience} /> : <MobileExperiencePage {...layout} />}
          </div>
        ) : (
          <>
            {isOnline ? <online.wide experience={experience} /> : <DesktopExperiencePage {...layout} />}
            <ExperienceAdmin experience={experience} />
          </>
        )}
      </Suspense>
      <PushDown />
    </>
  );
}
