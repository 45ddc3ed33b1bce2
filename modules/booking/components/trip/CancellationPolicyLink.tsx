import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { ExternalLink } from 'modules/ui/components/buttons/ExternalLink';
import styles from './CancellationPolicyLink.module.css';

const ARTICLE = `${settings.helpCenter}/hc/en-us/articles/cancellation-policy-for-guests`;

/** Leads to what the help centre says about cancelling. */
export function CancellationPolicyLink() {
  const { t } = useTranslation();
  return (
    <ExternalLink elementType="a" url={ARTICLE} className={styles.CancellationPolicyLink}>
      {t('CheckoutPage.PaymentSection.cancellationPolicy')}
    </ExternalLink>
  );
}
