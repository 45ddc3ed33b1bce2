import clsx from 'clsx';
import { useEffect, useEffectEvent, useLayoutEffect, useState, type ReactNode } from 'react';
import styles from './Banner.module.css';

interface Props {
  children: ReactNode;
  className?: string;
  buttons?: readonly { label: string; onClick: () => void; isDefault?: boolean; className?: string }[];
  /** Called once the banner can be seen. */
  onRender?: () => void;
}

/** Two questions at once are one too many: whoever comes while one is on show stays hidden. */
let isOneShown = false;

/** Asks something of whoever reads the page, one banner at a time. */
export function Banner({ children, className, buttons = [], onRender }: Props) {
  const [isShown, setIsShown] = useState(false);
  useLayoutEffect(() => {
    if (isOneShown) return undefined;
    isOneShown = true;
    // oxlint-disable-next-line react/set-state-in-effect -- whether there is room is known once the banner is there
    setIsShown(true);
    return () => {
      isOneShown = false;
    };
  }, []);
  const tell = useEffectEvent(() => onRender?.());
  useEffect(() => {
    if (isShown) tell();
  }, [isShown]);

  if (!isShown) return null;
  return (
    <section className={clsx(styles.Banner, className)}>
      <div>{children}</div>
      {buttons.length > 0 && (
        <div className={styles.ControlBar}>
          {buttons.map(({ label, onClick, isDefault, className: own }) => (
            <button
              key={label}
              type="button"
              className={clsx(styles.Button, isDefault && styles.DefaultButton, own)}
              onClick={onClick}
            >
              {label}
            </button>
          ))}
        </div>
      )}
    </section>
  );
}
