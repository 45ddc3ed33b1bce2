import { FeatureFlags } from 'core/experiments/feature-flags';
import type { Experience } from 'core/records/experience';
import { ExtrasBanner } from '../sections/ExtrasBanner';

/** The first extra of an experience, while extras are on trial. */
export function Extras({ experience }: { experience: Experience }) {
  const [extra] = experience.extras ?? [];
  return extra && FeatureFlags.isSet(FeatureFlags.flags.UPSELL) ? <ExtrasBanner experience={experience} extra={extra} /> : null;
}
