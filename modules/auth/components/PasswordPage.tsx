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
  /** Takes the place of the form once that has done its work. */
  done?: ReactNode;
  children: ReactNode;
}

/** The frame of the pages about passwords, of which search engines should know nothing. */
export function PasswordPage({ title, heading = title, done, children }: Props) {
  const { t } = useTranslation();
  return (
    <Page column="narrow" title={title} heading={heading}>
      <Head>
        <meta name="robots" content="noindex, nofollow" />
      </Head>
      {done ? (
        <Done>
          {done}
          <LinkButton to="/">{t('Authentication.ResetPassword.backhome')}</LinkButton>
        </Done>
      ) : (
        children
      )}
    </Page>
  );
}

/** Says that something worked. */
export const Done = ({ children }: { children: ReactNode }) => (
  <div role="status" className={styles.Done}>
    <CheckmarkIcon className={styles.Checkmark} width={64} height={64} />
    {children}
  </div>
);
