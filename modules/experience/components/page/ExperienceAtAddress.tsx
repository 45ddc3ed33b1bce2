/*
 * Turns the id in the address into a loaded experience and hands it to the `children` function.
 * Otherwise it draws what fits the outcome: a redirect, a not-found page, a failure with a retry,
 * or a skeleton. The outer component checks the form of the id, so the inner one starts loading
 * only for an id that passes.
 */
import type { ReactNode } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { extractShortId, isShortId } from 'modules/experience/route-id';
import { useExperiencePage } from 'modules/experience/use-experience-page';
import { AppTopBar, UnderAppTopBar } from 'modules/page/components/AppTopBar';
import { LoadFailed } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { PageLoading } from 'modules/page/components/PageLoading';
import styles from './ExperienceAtAddress.module.css';

interface Props {
  skeleton?: ReactNode;
  children: (experience: Experience) => ReactNode;
}

/** Draws a page of the experience that the address names, or what has become of it. */
export function ExperienceAtAddress(props: Props) {
  const { id = '' } = useParams();
  return isShortId(extractShortId(id)) ? <AtRouteId {...props} routeId={id} /> : <NotFoundPage />;
}

/**
 * A component of its own because hooks can't be called conditionally, and `useExperiencePage` must
 * not run for a malformed id.
 */
function AtRouteId({ routeId, skeleton = <PageLoading />, children }: Props & { routeId: string }) {
  const live = useLocation().search.includes('live=true');
  const { status, experience, redirectUrl, retry } = useExperiencePage(routeId, live);
  // Stands before the status checks, so a redirect wins whatever the status says. The key mounts a
  // fresh `Redirect` for each new target.
  if (redirectUrl) return <Redirect key={redirectUrl} to={withCurrentLanguagePrefix(redirectUrl)} />;
  if (status === LOADING_STATUS.NOT_FOUND) return <NotFoundPage />;
  if (status === LOADING_STATUS.FAILED) {
    return (
      <UnderAppTopBar>
        <LoadFailed isMain retry={retry} />
      </UnderAppTopBar>
    );
  }
  // An experience at hand is drawn without waiting for a particular status; the skeleton is left
  // for when there is none yet.
  if (experience) return children(experience);
  return (
    <>
      <div className={styles.WayBack}>
        <AppTopBar above="/" />
      </div>
      {skeleton}
    </>
  );
}
