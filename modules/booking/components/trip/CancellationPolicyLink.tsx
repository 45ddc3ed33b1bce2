import { useTranslation } from 'core/i18n/use-translation';
import { helpArticle } from 'core/navigation/help-article';
import { ExternalLink } from 'modules/ui/components/buttons/ExternalLink';
import styles from './CancellationPolicyLink.module.css';

/** Leads to what the help centre says about cancelling, to either side of a booking. */
export function CancellationPolicyLink({ reader }: { reader: 'guests' | 'hosts' }) {
  const { t } = useTranslation();
  return (
    <ExternalLink
      elementType="a"
      url={helpArticle(`cancellation-policy-for-${reader}`)}
      className={styles.CancellationPolicyLink}
    >
      {t('UserEnvironment.Common.cancellationPolicy')}
    </ExternalLink>
  );
}
