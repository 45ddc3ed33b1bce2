import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { MessagePage } from 'modules/page/components/MessagePage';
import { Button } from 'modules/ui/components/buttons/Button';

/** In place of an itinerary that isn't among the host's, or that couldn't be loaded, which can be tried again. */
export function NothingToShow({ retry }: { retry?: () => void }) {
  const { t } = useTranslation();
  return (
    <MessagePage
      title={<span lang="en">Something went wrong</span>}
      actions={
        <>
          {retry && (
            <Button invertedBorder onClick={retry}>
              {t('Errors.tryAgain')}
            </Button>
          )}
          <Button lang="en" onClick={() => browserHistory.goBack('/host/experiences/')}>
            Go back
          </Button>
        </>
      }
    />
  );
}
