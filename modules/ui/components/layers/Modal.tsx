import clsx from 'clsx';
import { useRef, type ComponentProps, type MouseEvent } from 'react';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import { isPressOutside } from './layers';
import { Overlay } from './Overlay';
import styles from './Modal.module.css';

export interface ModalProps extends ComponentProps<'dialog'> {
  show?: boolean;
  /** Asked to close by the close button, Escape or a click outside. Without it only the owner closes the dialog. */
  onClose?: () => void;
  fullscreen?: boolean;
  hideClose?: boolean;
  overlayClassName?: string;
  portalId?: string;
}

/** A dialog over the page, with the sections below as its usual content. */
export function Modal({
  show = false,
  onClose,
  fullscreen,
  hideClose,
  className,
  overlayClassName,
  portalId = 'dialogPortal',
  children,
  ...rest
}: ModalProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  if (!show) return null;

  const close = () => onClose?.();
  /** What is pressed in a dialog is no business of the page that it was opened from. */
  const keepClick = (event: MouseEvent) => {
    event.stopPropagation();
    event.nativeEvent.stopImmediatePropagation();
    if (isPressOutside(event.nativeEvent, dialog.current)) close();
  };

  return (
    <Overlay
      portalId={portalId}
      className={clsx(overlayClassName, fullscreen ? styles.RemoveOverlayBackground : styles.Frame)}
      onEsc={onClose}
      onClick={keepClick}
    >
      <dialog
        {...rest}
        open
        aria-modal
        tabIndex={-1}
        ref={dialog}
        className={clsx(styles.Modal, className, fullscreen && styles.ModalFullscreen)}
      >
        {!hideClose && (
          <button type="button" className={styles.CloseButton} aria-label="close" onClick={close}>
            <CloseIcon className={styles.CloseIcon} />
          </button>
        )}
        {children}
      </dialog>
    </Overlay>
  );
}

/** A bar above the body, for a title or a way back. */
export const ModalHeader = ({ hasBorder, className, ...rest }: ComponentProps<'div'> & { hasBorder?: boolean }) => (
  <div {...rest} className={clsx(styles.ModalHeader, hasBorder && styles.ModalHeaderBorder, className)} />
);

/** Takes the height that header and footer leave, and scrolls. */
export const ModalBody = ({ className, ...rest }: ComponentProps<'div'>) => (
  <div {...rest} className={clsx(styles.ModalBody, className)} />
);

/** Stays in sight below the body, clear of the phone's own bar. */
export const ModalFooter = ({ className, ...rest }: ComponentProps<'div'>) => (
  <div {...rest} className={clsx(styles.ModalFooter, className)} />
);
