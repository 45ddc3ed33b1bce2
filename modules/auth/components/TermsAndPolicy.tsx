import { useTranslation } from 'core/i18n/use-translation';
import { UrlHelper } from 'core/navigation/external-pages';
import styles from './TermsAndPolicy.module.css';

/** In a window of their own, so that nothing typed is lost. */
const open = (path: string) => void window.open(UrlHelper.url(path), '_blank');

/** What people agree to by using the product. */
export function TermsAndPolicy() {
  const { t, rich } = useTranslation();
  const link = (text: string, path: string) => (
    <button type="button" className={styles.Link} onClick={() => open(path)}>
      {text}
    </button>
  );
  return (
    <p className={styles.TermsAndPolicy}>
      {rich('Forms.TermsAndPolicy.acceptTermsAndPolicy', {
        termsAndConditionsLink: link(t('Forms.TermsAndPolicy.termsAndConditions'), '/info/terms-and-conditions/'),
        privacyPolicyLink: link(t('Forms.TermsAndPolicy.privacyPolicy'), '/info/privacy-policy/'),
      })}
    </p>
  );
}
