import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { Button } from '../buttons/Button';
import styles from './LinkToCopy.module.css';

interface Props {
  url: string;
  label: string;
  /** In place of copying, where the phone or the browser can hand the link on by itself. */
  onShare?: () => void;
}

const A_MOMENT = 3000;

/** An address to pass on. */
export function LinkToCopy({ url, label, onShare }: Props) {
  const { t } = useTranslation();
  const field = useRef<HTMLInputElement>(null);
  const [isCopied, setIsCopied] = useState(false);
  useEffect(() => {
    if (!isCopied) return undefined;
    const timer = setTimeout(() => setIsCopied(false), A_MOMENT);
    return () => clearTimeout(timer);
  }, [isCopied]);

  async function copy() {
    field.current?.select();
    // Where the page may not write to the clipboard, the marked text is there to be copied by hand.
    await navigator.clipboard?.writeText(url).then(
      () => setIsCopied(true),
      () => {},
    );
  }
  return (
    <div className={styles.LinkToCopy}>
      <input ref={field} readOnly value={url} aria-label={label} onClick={() => void copy()} />
      <Button type="button" onClick={() => (onShare ? onShare() : void copy())}>
        {t(onShare ? 'TravelCrew.Invites.share' : 'TravelCrew.Invites.copy')}
      </Button>
      <span role="status" className={styles.Copied}>
        {isCopied && t('Referral.ShareBlock.linkCopied')}
      </span>
    </div>
  );
}
