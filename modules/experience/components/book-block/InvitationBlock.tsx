/*
 * Takes the place of the booking choices for an invited guest: the title, the rating and one link
 * to accept. The query string of the current page is what ties the link to the invitation. The ref
 * goes to the outer box, so a parent can reach its element.
 */
import type { Ref } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { acceptInvitationPath } from 'modules/experience/accept-invitation-path';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { RatingSummary } from '../reviews/RatingSummary';
import box from './BookBox.module.css';
import styles from './InvitationBlock.module.css';

/** For who was invited to a booking: there is nothing left to choose. */
export function InvitationBlock({ experience, ref }: { experience: Experience; ref?: Ref<HTMLDivElement> }) {
  const { t } = useTranslation();
  // Handed on whole to acceptInvitationPath, which builds the target from it.
  const { search } = useLocation();
  return (
    <div ref={ref} className={box.BookBox}>
      <h2 className={styles.Title}>{experience.title}</h2>
      <RatingSummary experience={experience} />
      <LinkButton
        gradient
        size="L"
        className={styles.Accept}
        data-test-id="AcceptInvitationLink"
        to={acceptInvitationPath(search)}
      >
        {t('ExperiencePage.BookBlock.acceptInvitation')}
      </LinkButton>
    </div>
  );
}
