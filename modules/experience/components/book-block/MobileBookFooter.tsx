import { useLocation } from 'core/navigation/router';
import type { PageSubject } from 'modules/experience/page-subject';
import { AcceptInvitationButton } from './AcceptInvitationButton';
import { BookNowFooter } from './BookNowFooter';
import styles from './MobileBookFooter.module.css';
import { PickALocalFooter } from './PickALocalFooter';

/** What a guest can do next: join a booking, choose among the hosts, or book. */
function NextStep(subject: PageSubject) {
  const query = new URLSearchParams(useLocation().search);
  const invitation = query.get('invitation');
  if (invitation !== null) {
    return <AcceptInvitationButton bookingId={invitation} tokenId={query.get('tokenId')} email={query.get('email')} />;
  }
  const { experience, isOriginals } = subject;
  return isOriginals && experience.hosts.length > 0 ? (
    <PickALocalFooter experience={experience} />
  ) : (
    <BookNowFooter {...subject} />
  );
}

/** The bar that stays at the bottom of a narrow page. */
export const MobileBookFooter = ({ subject }: { subject: PageSubject }) => (
  <div className={styles.footer} data-test-id="MobileBookFooter">
    <NextStep {...subject} />
  </div>
);
