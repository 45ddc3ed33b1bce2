import clsx from 'clsx';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useIsOverPage } from 'core/navigation/router';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { useHeadingId } from 'modules/page/components/PageBody';
import styles from './AuthHeader.module.css';

interface Props {
  title: string;
  /** On narrow screens. */
  text?: string;
}

/** The main heading of a way to log in. Where a dialog fills a phone, it tells whose it is. */
export function AuthHeader({ title, text }: Props) {
  const isMobile = useIsMobile();
  const isDialog = useIsOverPage();
  return (
    <header className={styles.AuthHeader}>
      {isDialog && isMobile && <LogoWordmark className={styles.Wordmark} width={134} height={20} />}
      <h1 id={useHeadingId()} className={clsx(styles.Title, isDialog && styles.InDialog)}>
        {title}
      </h1>
      {isMobile && text && <p className={styles.Text}>{text}</p>}
    </header>
  );
}
