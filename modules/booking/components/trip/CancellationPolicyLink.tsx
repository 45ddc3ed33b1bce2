import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { ExternalLink } from 'modules/ui/components/buttons/ExternalLink';
import styles from './CancellationPolicyLink.module.css';

/** Leads to what the help centre says about cancelling, to either side of a booking. */
export function CancellationPolicyLink({ reader }: { reader: 'guests' | 'hosts' }) {
  const { t } = useTranslation();
  const article = `${settings.helpCenter}/hc/en-us/articles/cancellation-policy-for-${reader}`;
  return (
    <ExternalLink elementType="a" url={article} className={styles.CancellationPolicyLink}>
      {t('UserEnvironment.Common.cancellationPolicy')}
    </ExternalLink>
  );
}
