import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import styles from './ReadMoreText.module.css';

interface Props {
  /** A paragraph on each line. */
  text: string;
  /** About how many characters show at first. The cut waits for the end of the word. */
  maxLimit?: number;
  /** Told when somebody wants to read on. */
  onReadMoreButton?: () => void;
  className?: string;
}

const LIMIT = 160;

/** A long text that begins short. Search engines get all of it. */
export function ReadMoreText({ text, maxLimit, onReadMoreButton, className }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(!!window.isPreRender);
  const end = text.indexOf(' ', maxLimit || LIMIT);
  const isCut = !isOpen && end > 0;
  const lines = isCut ? text.slice(0, end).split('\n') : text.split('\n').filter(Boolean);
  const open = () => {
    onReadMoreButton?.();
    setIsOpen(true);
  };
  return (
    <div className={className} data-test-id="ReadMoreText">
      {lines.map((line, index) => (
        <p key={index} className={styles.readMoreTextParagraph}>
          {line}
          {isCut && index === lines.length - 1 && (
            <>
              ...{' '}
              <button type="button" className={styles.readMoreButton} onClick={open}>
                {t('Homepage.Guests.readMore').toLocaleLowerCase()}
              </button>
            </>
          )}
        </p>
      ))}
    </div>
  );
}
