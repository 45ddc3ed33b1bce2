import { useState } from 'react';
import { ExclamationIcon } from 'modules/icons/components/ExclamationIcon';
import styles from './ValidationError.module.css';

interface Props {
  /** One text or several; empty ones don't count. */
  error?: string | false | null | readonly (string | null | undefined)[];
}

/**
 * What is wrong with a form as a whole: read aloud when it comes, and opening slowly enough that the button below doesn't
 * jump away from the pointer.
 */
export function ValidationError({ error }: Props) {
  const texts = [error].flat().filter((text): text is string => !!text);
  const [last, setLast] = useState(texts);
  if (texts.length > 0 && texts.join('\n') !== last.join('\n')) setLast(texts);
  const isShown = texts.length > 0;
  return (
    <div role="alert" className={styles.ValidationError} data-shown={isShown}>
      {/* While it closes, the texts stay for the eye alone. */}
      <div key={String(isShown)} className={styles.Room} aria-hidden={!isShown}>
        {last.length > 0 && (
          <div className={styles.Box}>
            <ExclamationIcon className={styles.Icon} width={14} height={14} />
            {last.map((text) => (
              <p key={text}>{text}</p>
            ))}
          </div>
        )}
      </div>
    </div>
  );
}
