import clsx from 'clsx';
import { useRef, type ComponentProps } from 'react';
import { isPressOutside } from './layers';
import { Overlay } from './Overlay';
import styles from './BottomSheet.module.css';

interface Props extends ComponentProps<'dialog'> {
  show?: boolean;
  /** Asked to close by Escape or a press above the sheet. Without it only the owner closes the sheet. */
  onClose?: () => void;
  overlayClassName?: string;
  portalId?: string;
}

/** A sheet that rises from the bottom of the screen. The handle lies above it, so pressing that closes it too. */
export function BottomSheet({ show, onClose, className, overlayClassName, portalId = 'sheetPortal', children, ...rest }: Props) {
  const sheet = useRef<HTMLDialogElement>(null);
  if (!show) return null;
  return (
    <Overlay
      portalId={portalId}
      className={clsx(styles.Overlay, overlayClassName)}
      onEsc={onClose}
      onClick={({ nativeEvent }) => isPressOutside(nativeEvent, sheet.current) && onClose?.()}
    >
      <div className={styles.HandleContainer}>
        <button type="button" className={styles.Handle} aria-label="close" />
      </div>
      <dialog {...rest} open aria-modal tabIndex={-1} ref={sheet} className={clsx(styles.Sheet, className)}>
        {children}
      </dialog>
    </Overlay>
  );
}
