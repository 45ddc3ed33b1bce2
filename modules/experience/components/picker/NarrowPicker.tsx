/*
 * Lays out the host picker for small windows: filters on top, a deck of hosts in the middle, the
 * footer that books at the bottom. All three are handed the same picker object, so a change made
 * in one reaches the others through it. The deck waits for two loads in turn, first the days of
 * all hosts and then the times of the chosen day.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { experiencePath } from 'modules/experience/route-id';
import { Loaded, LoadFailed } from 'modules/page/components/Loaded';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { platformTests } from 'platform/device';
import { HostDeck } from './HostDeck';
import styles from './NarrowPicker.module.css';
import { PickLocalFilters } from './PickLocalFilters';
import { PickLocalFooter } from './PickLocalFooter';
import { NarrowSkeleton } from './PickerSkeleton';
import type { Picker } from './use-picker';

/** One host at a time, to be swiped through. It fills the window, with the choice above and the booking below. */
export function NarrowPicker({ picker }: { picker: Picker }) {
  const { experience, days, isPending, haveTimesFailed, retryTimes } = picker;
  const { t } = useTranslation();
  return (
    <div className={styles.NarrowPicker}>
      {platformTests.isAppBuild() ? (
        <TopBar
          title={<h1 className={styles.Title}>{experience.title}</h1>}
          onBack={() => browserHistory.goBack(experiencePath(experience))}
        />
      ) : (
        <h1 className="unseen">{t('ExperiencePage.LocalPicker.header')}</h1>
      )}
      <PickLocalFilters picker={picker} />
      <div className={styles.Hosts}>
        <Loaded from={days} skeleton={<NarrowSkeleton />}>
          {() => {
            if (haveTimesFailed) return <LoadFailed retry={retryTimes} />;
            // Before a day is chosen there are no times to wait for, so isPending is false and the
            // deck shows. While times load, usePicker has no host to fall back on.
            return isPending ? <NarrowSkeleton /> : <HostDeck picker={picker} />;
          }}
        </Loaded>
      </div>
      <PickLocalFooter picker={picker} />
    </div>
  );
}
