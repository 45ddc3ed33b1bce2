/*
 * Shows the hosts of the experience at the address, in a narrow or a wide layout. One picker is
 * made here and handed to the address hook, the layout and the dialogs, so they all work on the
 * same choice. A skeleton is passed along for the time before the experience is there.
 */
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { stripExperienceForAnalytics } from 'core/analytics/viewed';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import type { Experience } from 'core/records/experience';
import { Head } from 'modules/page/components/Head';
import { Page } from 'modules/page/components/Page';
import { ExperienceAtAddress } from '../components/page/ExperienceAtAddress';
import { NarrowPicker } from '../components/picker/NarrowPicker';
import { PickerDialogs } from '../components/picker/PickerDialogs';
import { PickerSkeleton } from '../components/picker/PickerSkeleton';
import { usePicker } from '../components/picker/use-picker';
import { usePickerAddress } from '../components/picker/use-picker-address';
import { WidePicker } from '../components/picker/WidePicker';

/** Compares the hosts of an experience, and books one of them. */
export default function LocalPickerPage() {
  return (
    <ExperienceAtAddress skeleton={<PickerSkeleton />}>
      {(experience) => <LocalPicker experience={experience} />}
    </ExperienceAtAddress>
  );
}

/**
 * A component of its own, because its hooks need an experience and so can't run before there is
 * one.
 */
function LocalPicker({ experience }: { experience: Experience }) {
  const isNarrow = useIsMobile(992);
  // Made above both layouts, so a change of width swaps the layout without starting a new picker.
  const picker = usePicker(experience, isNarrow ? 'what is missing' : 'nothing');
  usePickerAddress(picker);

  useEffect(() => {
    // Only a newly opened page starts at the top. After going back the action is "POP", and the
    // scroll position is left alone.
    if (browserHistory.action === 'PUSH') window.scrollTo(0, 0);
    Analytics.track('Originals product page', 'View locals', { experience: stripExperienceForAnalytics(experience) });
  }, [experience]);

  return (
    <Page title={experience.title} column="none">
      <Head>
        <meta name="robots" content="noindex, nofollow" />
      </Head>
      {isNarrow ? <NarrowPicker picker={picker} /> : <WidePicker picker={picker} />}
      <PickerDialogs picker={picker} />
    </Page>
  );
}
