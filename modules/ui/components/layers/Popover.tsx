import clsx from 'clsx';
import { useLayoutEffect, useRef, type ReactNode } from 'react';
import styles from './Popover.module.css';
import { openerOf } from './layers';
import { usePopoverLayer } from './use-popover-layer';

interface BoxProps {
  /** The test id of the popover, and the id of the backdrop's element. */
  name: string;
  onClose: (event: Event) => void;
  /** Answers a click outside in place of `onClose`, and the keyboard that goes on. */
  onOutSideClick?: (event: UIEvent) => void;
  noBackdrop?: boolean;
  /** Leaves the page's raised bars in the light. */
  underNavbar?: boolean;
  /** Places the box, which otherwise hangs at the right edge of the nearest placed element around it. */
  className?: string;
  children?: ReactNode;
}

/** A box beside the control that opened it. The page goes on around it. */
export const Popover = ({ show, ...rest }: BoxProps & { show: boolean }) => (show ? <PopoverBox {...rest} /> : null);

function PopoverBox({ name, onClose, onOutSideClick = onClose, noBackdrop, underNavbar, className, children }: BoxProps) {
  const box = useRef<HTMLDivElement>(null);
  // Before the layer takes the focus, which is on the control that opened it and says what this is.
  useLayoutEffect(() => {
    const opener = openerOf(box.current!);
    if (opener) box.current!.ariaLabel = opener.ariaLabel ?? opener.textContent;
  }, []);
  usePopoverLayer(box, onClose, onOutSideClick);

  return (
    <div data-test-id={name}>
      <div ref={box} role="dialog" className={clsx(styles.Popover, className)}>
        {children}
      </div>
      {!noBackdrop && <Backdrop id={name} underNavbar={underNavbar} />}
    </div>
  );
}

/** Lies at the end of the page's body, where no view around the popover takes a click on it for its own. */
function Backdrop({ id, underNavbar }: { id: string; underNavbar?: boolean }) {
  useLayoutEffect(() => {
    const place = document.createElement('div');
    const backdrop = document.createElement('div');
    place.id = id;
    backdrop.className = clsx(styles.BackDrop, underNavbar && styles.BackDropUnderNavbar);
    // Safari on phones reports taps only on what listens for them.
    backdrop.onclick = () => {};
    place.append(backdrop);
    document.body.append(place);
    return () => place.remove();
  }, [id, underNavbar]);
  return null;
}
