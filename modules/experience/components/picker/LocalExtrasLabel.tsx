/*
 * Shows a line about what a host offers after the tour and records the first time it comes near
 * the viewport. The flag is tested in the outer component, so while it is off Label doesn't mount,
 * and neither its observer nor its tracking exists.
 */
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useInView } from 'core/browser/use-in-view';
import { FeatureFlags } from 'core/experiments/feature-flags';
import { formatDuration } from 'core/i18n/duration-text';
import type { ExperienceExtra } from 'core/records/experience';
import { CuisineIcon } from 'modules/icons/components/CuisineIcon';
import styles from './LocalExtrasLabel.module.css';

/** What a host takes guests along to after the tour. */
export const LocalExtrasLabel = ({ extra }: { extra: ExperienceExtra }) =>
  FeatureFlags.isSet(FeatureFlags.flags.UPSELL) && <Label {...extra} />;

function Label({ title, duration }: ExperienceExtra) {
  // The bottom margin counts the line as seen up to 500px before it scrolls in.
  const [watch, isSeen] = useInView({ rootMargin: '200px 200px 500px', triggerOnce: true });
  useEffect(() => {
    if (isSeen) Analytics.track(window.currentPageCategory, 'View', 'Local with extras');
  }, [isSeen]);
  return (
    <p ref={watch} className={styles.Label}>
      <CuisineIcon width={16} height={16} className={styles.Icon} />
      I can take you on a {formatDuration(duration / 60)} {title} after this tour
    </p>
  );
}
