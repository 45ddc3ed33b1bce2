import type { ReactNode } from 'react';
import { useQueryValues } from 'core/navigation/router';
import type { PageSubject } from 'modules/experience/page-subject';
import { FootBar } from 'modules/ui/components/layout/FootBar';
import { AcceptInvitationButton } from './AcceptInvitationButton';
import { BookNowFooter } from './BookNowFooter';
import { PickALocalFooter } from './PickALocalFooter';

/** The bar that stays at the bottom of a narrow page. Who was invited joins a booking there; for all others it has its content. */
export function MobileFooterBar({ children }: { children: ReactNode }) {
  const isInvited = useQueryValues().has('invitation');
  return <FootBar data-test-id="MobileBookFooter">{isInvited ? <AcceptInvitationButton /> : children}</FootBar>;
}

/** What a guest can do next: choose among the hosts, or book. */
export const MobileBookFooter = ({ subject }: { subject: PageSubject }) => (
  <MobileFooterBar>
    {subject.isOriginals && subject.experience.hosts.length > 0 ? (
      <PickALocalFooter experience={subject.experience} />
    ) : (
      <BookNowFooter {...subject} />
    )}
  </MobileFooterBar>
);
