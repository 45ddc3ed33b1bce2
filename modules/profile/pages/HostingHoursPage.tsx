/*
 * Lets a host edit their weekly hours, with an explanation on top for newcomers and a dialog of
 * thanks after saving. There are two ways to save: WeeklyHoursForm calls save, which pushes the
 * success path, while the frame's onSave calls saveAndLeave, which replaces the current history
 * entry with it. The dialog is tied to that path and not to a state of its own, and its hours come
 * from the form values still held by this page.
 */
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { storageCache } from 'core/browser/storage-cache';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { useLocation } from 'core/navigation/router';
import { Loaded } from 'modules/page/components/Loaded';
import { PathDialog } from 'modules/page/components/PathDialog';
import { ProfileForm } from '../components/frame/ProfileForm';
import { HostingHoursOnboarding } from '../components/hours/HostingHoursOnboarding';
import { HostingHoursSuccess } from '../components/hours/HostingHoursSuccess';
import { HOURS_CATEGORY, useHostingHoursForm } from '../components/hours/use-hosting-hours-form';
import { WeeklyHoursForm } from '../components/hours/WeeklyHoursForm';
import { getWeeklyHostingHours } from '../weekly-hours';

const PAGE = '/host/profile/hosting-hours/';
/** Holds true once the explanation has been read. Devices have it by this spelling. */
const SEEN = 'hostingHoursOboarding';

export default function HostingHoursPage() {
  const { t } = useTranslation();
  const { state } = useLocation();
  const form = useHostingHoursForm();
  // True while the explanation is asked for, false once it was closed, and undefined before
  // either, when isNew decides. Because ?? lets false stand, closing hides the explanation at
  // once, even for a newcomer.
  const [isExplained, setIsExplained] = useState<boolean>();
  /** Who comes for the first time gets it without asking. */
  const isNew = form.load.data?.length === 0 && !storageCache.get(SEEN);

  function closeExplanation() {
    setIsExplained(false);
    Analytics.track(HOURS_CATEGORY, 'Onboarding modal', 'Close modal');
    storageCache.set(SEEN, true);
  }
  async function save() {
    // Taken before the wait, so that a host who has gone elsewhere while saving ran isn't pulled
    // to the thanks.
    const isStillHere = browserHistory.here();
    // The order counts: a truthy warn stops before anything is sent, and the place is checked only
    // after submit has succeeded.
    if (form.warn() || !(await form.submit()) || !isStillHere()) return;
    browserHistory.push(`${PAGE}success/`, { ...state, ...OVER_ITS_PAGE });
  }
  /** From the question about unsaved changes, whose place the thanks take. */
  async function saveAndLeave() {
    const isStillHere = browserHistory.here();
    // With a warning nothing is sent, and the host is led back to the form instead of on to the
    // thanks.
    if (form.warn()) browserHistory.goBack(PAGE);
    else if ((await form.submit()) && isStillHere()) browserHistory.replace(`${PAGE}success/`, state);
  }

  return (
    <>
      <ProfileForm
        section="hosting-hours"
        title={t('HostProfile.Sections.hosting-hours')}
        formName="Hosting hours"
        form={form}
        onSave={() => void saveAndLeave()}
        onQuestionMark={() => setIsExplained(true)}
      >
        <Loaded from={form.load}>{() => <WeeklyHoursForm form={form} onSave={() => void save()} />}</Loaded>
      </ProfileForm>
      {(isExplained ?? isNew) && <HostingHoursOnboarding onClose={closeExplanation} />}
      <PathDialog page={PAGE} path="success" hideClose portalId="onboarding-modal">
        <HostingHoursSuccess hours={getWeeklyHostingHours(form.values.days)} />
      </PathDialog>
    </>
  );
}
