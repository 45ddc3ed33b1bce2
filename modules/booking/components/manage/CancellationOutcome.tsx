/*
 * Writes one paragraph from two translations: a fixed opening and an ending chosen by isRefunded,
 * trimmed of the blanks around it.
 */
import { useTranslation } from 'core/i18n/use-translation';

/** What a cancellation means for the guest's money. */
export function CancellationOutcome({ isRefunded }: { isRefunded: boolean }) {
  const { t } = useTranslation();
  const outcome = t(
    isRefunded
      ? 'UserEnvironment.CancellationModal.paymentHasBeenRefunded'
      : 'UserEnvironment.CancellationModal.hostWillStillBePaid',
  );
  return (
    <p>
      {t('UserEnvironment.CancellationModal.paymentCancelled')} {outcome.trim()}
    </p>
  );
}
