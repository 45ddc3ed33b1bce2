/*
 * Lets a host choose their modes of transport; the frame's onSave starts saving and then leads
 * back to the form without waiting for the outcome.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Loaded } from 'modules/page/components/Loaded';
import { ProfileForm } from '../components/frame/ProfileForm';
import { TransportModesForm, useTransportModesForm } from '../components/transport/TransportModesForm';

export default function TransportModesPage() {
  const { t } = useTranslation();
  const form = useTransportModesForm();
  /** Back at the form, its button tells how saving goes. */
  function save() {
    const isStillHere = browserHistory.here();
    void form.submit();
    // Runs 100 ms later whether or not submit has finished, and does nothing if the host has left
    // the place where save was called.
    setTimeout(() => isStillHere() && browserHistory.goBack('/host/profile/transportation-mode/'), 100);
  }
  return (
    <ProfileForm
      section="transportation-mode"
      title={t('HostProfile.Sections.transportation-mode')}
      formName="Transportation mode"
      form={form}
      onSave={save}
    >
      <Loaded from={form.load}>{() => <TransportModesForm form={form} />}</Loaded>
    </ProfileForm>
  );
}
