import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import styles from './FormIntro.module.css';

/** What a form asks for, and on wide screens what for: phones have that behind the question mark. */
export function FormIntro({ title, whatFor = true, children }: { title: string; whatFor?: boolean; children?: ReactNode }) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  return (
    <header className={styles.FormIntro}>
      <h2>{title}</h2>
      {children}
      {whatFor && !isMobile && <Paragraph>{t('HostProfile.Frame.whatFor')}</Paragraph>}
    </header>
  );
}
