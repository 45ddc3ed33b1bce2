/*
 * Lays out the picker for wide windows: a carousel of hosts, then details of the selected host
 * beside the booking box. Everything under the top bar waits for the days of the hosts. The times
 * of a day are not waited for here; the carousel and the box get the picker and deal with that
 * themselves.
 */
import { useDeferredValue } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { experiencePath } from 'modules/experience/route-id';
import { Loaded } from 'modules/page/components/Loaded';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { UspBlock } from '../sections/UspBlock';
import { HostCarousel } from './HostCarousel';
import { HostDetails } from './HostDetails';
import { PickerBookBlock } from './PickerBookBlock';
import { WideSkeleton } from './PickerSkeleton';
import type { Picker } from './use-picker';
import styles from './WidePicker.module.css';

/** The hosts side by side, and below them all about the chosen one. The booking box goes along. */
export function WidePicker({ picker }: { picker: Picker }) {
  // The carousel and the booking box get the picker itself, not the deferred host, so for a moment
  // they can be ahead of the details.
  const { experience, days } = picker;
  // A press shows at once on the slides and in the box; the long text follows.
  const selected = useDeferredValue(picker.selected);
  const { t } = useTranslation();
  // Uses the deferred host, so that the heading and the details below it name the same person.
  // Without a host the general title shows and the details are left out. The key on HostDetails
  // mounts it anew for each host, so no state carries over.
  const title = selected
    ? t('ExperiencePage.ViewLocals.MeetLocalTitleWithName', { hostName: selected.firstName })
    : t('ExperiencePage.ViewLocals.MeetLocalTitle');
  return (
    <>
      <TopBar
        title={<h1 className={styles.Heading}>{t('ExperiencePage.LocalPicker.header')}</h1>}
        onBack={() => browserHistory.goBack(experiencePath(experience))}
      />
      <Loaded from={days} skeleton={<WideSkeleton />}>
        {() => (
          <>
            <HostCarousel picker={picker} />
            <PageContainer className={styles.Columns}>
              <div>
                <h2 className={styles.Title}>{title}</h2>
                {selected && <HostDetails key={selected.id} experience={experience} host={selected} />}
              </div>
              <aside className={styles.Booking}>
                <PickerBookBlock picker={picker} />
              </aside>
            </PageContainer>
            <UspBlock />
          </>
        )}
      </Loaded>
    </>
  );
}
