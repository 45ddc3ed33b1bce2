import { useIsMobile } from 'core/browser/use-is-mobile';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { useHeadingId } from 'modules/page/components/PageBody';
import styles from './AuthHeader.module.css';

interface Props {
  title: string;
  /** On narrow screens. */
  text?: string;
}

/** The main heading of a way to log in. On a phone, where the form fills the screen, it tells whose form it is. */
export function AuthHeader({ title, text }: Props) {
  const isMobile = useIsMobile();
  return (
    <header className={styles.AuthHeader}>
      {isMobile && <LogoWordmark className={styles.Wordmark} width={134} height={20} />}
      <h1 id={useHeadingId()} className={styles.Title}>
        {title}
      </h1>
      {isMobile && text && <p className={styles.Text}>{text}</p>}
    </header>
  );
}
