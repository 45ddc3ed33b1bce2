import { useTranslation } from 'core/i18n/use-translation';
import type { Trip } from 'core/records/trip';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './CrewStep.module.css';

/** The guest has gone on already when it turns out that the host doesn't know the language. */
export function LanguageNotSaved({ trip, retry }: { trip: Trip; retry: () => void }) {
  const { t } = useTranslation();
  return (
    <p role="alert" className={styles.Explanation}>
      {t('ConfirmationPage.LanguageForm.notSaved', { hostName: trip.host.firstName })}{' '}
      <Button plain onClick={retry}>
        {t('Errors.tryAgain')}
      </Button>
    </p>
  );
}
