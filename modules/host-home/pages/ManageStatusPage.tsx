/*
 * Shows hosts one of two pages, chosen by the status that useHostStatus shares among all views. An
 * active host gets links to an agenda entry or to deactivation and a mail address for leaving, so
 * no status is changed from that page itself. Any other host is told about being offline and,
 * unless the type is INACTIVE, gets a button to reactivate. Once that has worked, showChange moves
 * on to the success page. Until there is data, Loaded stands in for both pages.
 */
import { HostStatusType } from 'core/constants/host-status';
import { browserHistory } from 'core/navigation/history';
import { hostSettings } from 'core/settings/hosts';
import { Loaded } from 'modules/page/components/Loaded';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Emoji } from 'modules/ui/components/text/Emoji';
import { MarkedList } from '../components/MarkedList';
import { ReactivateButton } from '../components/ReactivateButton';
import { StatusPage } from '../components/StatusPage';
import { StatusTitle } from '../components/StatusTitle';
import { useHostStatus } from '../use-host-status';

/** Where hosts see whether guests can book them, and change it. */
export default function ManageStatusPage() {
  const status = useHostStatus();
  // The test is for data, not for isLoading, which is also true while a change is on its way. What
  // is on screen thus stays for as long as there is data, and below this block data can be read
  // without a check.
  if (!status.data) {
    return (
      <StatusPage>
        <Loaded from={status}>{() => null}</Loaded>
      </StatusPage>
    );
  }
  // Everything but ACTIVE ends up in NotActive, an undefined type included, and that one is
  // offered reactivation too, because only INACTIVE hides it.
  return status.type === HostStatusType.ACTIVE ? <Active /> : <NotActive type={status.data.status.type} />;
}

const { email } = hostSettings.hostSupport;

const Active = () => (
  <StatusPage
    heading={
      <StatusTitle type={HostStatusType.ACTIVE}>
        <Emoji label="Thumbs up">👍</Emoji>
      </StatusTitle>
    }
  >
    <p>This means your profile is online and guests are able to book experiences with you</p>
    <h2>Keep your status up to date</h2>
    <p>Are you not available to host experiences? Update your status to avoid cancellations.</p>
    <h2>
      <Emoji label="Beach with Umbrella">🏖</Emoji> Taking a holiday from hosting?
    </h2>
    <p>Click the link below to update your agenda</p>
    <p>
      <LinkButton size="S" invertedBorder to="/host-agenda/create-event/">
        Add a period of inactivation to agenda
      </LinkButton>
    </p>
    <h2>
      <Emoji label="Gust of Wind">💨</Emoji> Going away for an undefined period of time?
    </h2>
    <p>Click below to deactivate your profile until you are ready to come back</p>
    <p>
      <LinkButton size="S" invertedBorder to="/host/manage-status/deactivation/">
        Temporarily deactivate your profile
      </LinkButton>
    </p>
    <h2>Want to stop hosting for good?</h2>
    <p>
      We would be sad to see you leave our host community! If you are sure you want to stop hosting for good, please inform us by
      sending an email to <a href={`mailto:${email}`}>{email}</a>
    </p>
  </StatusPage>
);

/**
 * Replaces the entry in the history instead of adding one, so that going back doesn't lead to the
 * page with the button that has just been used.
 */
const showChange = () => browserHistory.replace('/host/manage-status/success/');

/** The staff alone can bring back who is gone for good. */
const NotActive = ({ type }: { type: HostStatusType | undefined }) => (
  <StatusPage heading={<StatusTitle type={type} />}>
    {type !== HostStatusType.INACTIVE && (
      <>
        <p>This means you have deactivated your profile and it is offline. Guests are not able to book experiences with you.</p>
        <h2>Want to continue hosting and receive bookings again?</h2>
        <p>This is what will happen if you reactivate your profile:</p>
        <MarkedList
          gains={[
            'Your profile will be visible on the Tavendi website again.',
            'Guests can book experiences and get in touch with you.',
            'We will ask you to update your availability in your agenda to avoid cancellations.',
          ]}
        />
        <ReactivateButton onActive={showChange} />
      </>
    )}
  </StatusPage>
);
