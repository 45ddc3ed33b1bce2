/*
 * Shows a banner for the first extra of an experience and loads the banner's code on demand.
 */
import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { FeatureFlags } from 'core/experiments/feature-flags';
import type { Experience } from 'core/records/experience';

const ExtrasBanner = lazy(() => importWithRetry(() => import('../sections/ExtrasBanner')));

/** The first extra of an experience, while extras are on trial. */
export function Extras({ experience }: { experience: Experience }) {
  // A missing list counts as an empty one, leaving `extra` undefined.
  const [extra] = experience.extras ?? [];
  // Returning here also spares the request for the banner's chunk.
  if (!extra || !FeatureFlags.isSet(FeatureFlags.flags.UPSELL)) return null;
  return (
    <Suspense>
      <ExtrasBanner experience={experience} extra={extra} />
    </Suspense>
  );
}
