import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { Head } from 'modules/page/components/Head';
import { Page } from 'modules/page/components/Page';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import styles from './PasswordPage.module.css';

interface Props {
  title: string;
  heading?: string;
  children: ReactNode;
}

/** The frame of the pages about passwords, of which search engines should know nothing. */
export const PasswordPage = ({ title, heading = title, children }: Props) => (
  <Page column="narrow" title={title} heading={heading}>
    <Head>
      <meta name="robots" content="noindex, nofollow" />
    </Head>
    {children}
  </Page>
);

/** Takes the place of a form that has done its work. */
export function Done({ children, isLast }: { children: ReactNode; /** Nothing leads on from here. */ isLast?: boolean }) {
  const { t } = useTranslation();
  return (
    <div role="status" className={styles.Done}>
      <CheckmarkIcon className={styles.Checkmark} width={64} height={64} />
      {children}
      {!isLast && <LinkButton to="/">{t('Authentication.ResetPassword.backhome')}</LinkButton>}
    </div>
  );
}
