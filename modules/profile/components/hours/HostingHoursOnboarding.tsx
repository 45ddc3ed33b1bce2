/*
 * Builds three steps of header, title and text and hands them to a stepper inside a modal. The
 * host's first name goes into the greeting of the first step, and the photo into the drawings of
 * the other two.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { hostSettings } from 'core/settings/hosts';
import { useOwnAccount } from 'modules/profile/use-own-account';
import { Modal } from 'modules/ui/components/layers/Modal';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { AgendaPreviewHeader, ScheduleExampleHeader } from './ExampleHeaders';
import { OnboardingStepper } from './OnboardingStepper';
import { TeamMemberHeader } from './TeamMemberHeader';

/** Explains what hosting hours are for. */
export function HostingHoursOnboarding({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { firstName, photo } = useOwnAccount();
  const texts = (first: string, second: string) => (
    <>
      <Paragraph>{first}</Paragraph>
      <Paragraph>{second}</Paragraph>
    </>
  );
  // The order here is the order handed to the stepper. The list is made anew on each render, so it
  // follows the current language and account.
  const steps = [
    {
      header: <TeamMemberHeader {...hostSettings.hostTeam.partnerships} role={t('HostProfile.Hours.partnerships')} />,
      title: (
        <>
          {t('HostProfile.Hours.hi', { firstName })}
          <br />
          {t('HostProfile.Hours.goodToSee')}
        </>
      ),
      content: texts(t('HostProfile.Hours.why'), t('HostProfile.Hours.whyMore')),
    },
    {
      header: <ScheduleExampleHeader photo={photo} />,
      title: t('HostProfile.Hours.schedule'),
      content: texts(t('HostProfile.Hours.scheduleText'), t('HostProfile.Hours.scheduleTip')),
    },
    {
      header: <AgendaPreviewHeader photo={photo} />,
      title: t('HostProfile.Hours.inAgenda'),
      content: texts(t('HostProfile.Hours.inAgendaText'), t('HostProfile.Hours.inAgendaMore')),
    },
  ];
  // `show` is constant, so the dialog is open for as long as this component is mounted: `onClose`
  // must make the parent stop rendering it. The modal and the stepper get the same handler, so the
  // parent can't tell which of them ended it.
  return (
    <Modal show hideClose portalId="onboarding-modal" onClose={onClose}>
      <OnboardingStepper steps={steps} onClose={onClose} />
    </Modal>
  );
}
