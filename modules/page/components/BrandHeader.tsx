import { createContext, use } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useIsOverPage } from 'core/navigation/router';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './BrandHeader.module.css';

/** Whether the navbar stands above the page. */
export const NavbarContext = createContext(false);

/** Above a form that stands alone in the window: tells whose it is, and leads home. */
export function BrandHeader() {
  const { t } = useTranslation();
  const isAlone = !useIsOverPage() && !use(NavbarContext);
  if (!isAlone) return null;
  return (
    <PageContainer component="header" className={styles.BrandHeader}>
      <Link to="/" aria-label={t('Authentication.ResetPassword.backhome')} className={styles.Home}>
        <LogoWordmark width={134} height={20} />
      </Link>
    </PageContainer>
  );
}
