import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { acceptInvitationPath } from 'modules/experience/accept-invitation-path';
import { Button } from 'modules/ui/components/buttons/Button';

/** For who follows an invitation to somebody's booking. */
export const AcceptInvitationButton = () => (
  <Button
    gradient
    fullWidth
    type="button"
    onClick={() => browserHistory.push(acceptInvitationPath(browserHistory.location.search))}
  >
    {useTranslation().t('ExperiencePage.BookBlock.acceptInvitation')}
  </Button>
);
