import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { RatingSummary } from '../reviews/RatingSummary';
import styles from './InvitationBlock.module.css';

/** For who was invited to a booking: there is nothing left to choose. */
export function InvitationBlock({ experience }: { experience: Experience }) {
  const query = new URLSearchParams(useLocation().search);
  const invitation = query.get('invitation') ?? '';
  query.delete('invitation');
  return (
    <>
      <h2 className={styles.Title}>{experience.title}</h2>
      <RatingSummary experience={experience} />
      <LinkButton
        gradient
        size="L"
        className={styles.Accept}
        data-test-id="AcceptInvitationLink"
        to={`/join/${encodeURIComponent(invitation)}/accept/?${query}`}
      >
        Accept invitation
      </LinkButton>
    </>
  );
}
