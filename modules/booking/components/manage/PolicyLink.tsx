import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { ExternalLink } from 'modules/ui/components/buttons/ExternalLink';
import styles from './Manage.module.css';

/** What the help centre says about cancelling, to either side of a booking. */
export function PolicyLink({ reader }: { reader: 'guests' | 'hosts' }) {
  const { t } = useTranslation();
  return (
    <ExternalLink
      elementType="a"
      url={`${settings.helpCenter}/hc/en-us/articles/cancellation-policy-for-${reader}`}
      className={styles.Policy}
    >
      {t('UserEnvironment.Common.cancellationPolicy')}
    </ExternalLink>
  );
}
