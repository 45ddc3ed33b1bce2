import { withQueryValues } from 'core/http/address';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Button } from 'modules/ui/components/buttons/Button';

interface Props {
  bookingId: string;
  tokenId: string | null;
  email: string | null;
}

/** For who follows an invitation to somebody's booking. */
export const AcceptInvitationButton = ({ bookingId, ...invitation }: Props) => (
  <Button
    gradient
    fullWidth
    type="button"
    onClick={() => browserHistory.push(withQueryValues(`/join/${encodeURIComponent(bookingId)}/accept/`, invitation))}
  >
    {useTranslation().t('ExperiencePage.BookBlock.acceptInvitation')}
  </Button>
);
