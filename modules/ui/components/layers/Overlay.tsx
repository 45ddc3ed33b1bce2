import clsx from 'clsx';
import { useEffectEvent, useLayoutEffect, useState, type ComponentProps } from 'react';
import { createPortal } from 'react-dom';
import { focusLayer, openLayer } from './layers';
import styles from './Overlay.module.css';

interface Props extends ComponentProps<'div'> {
  /** The id of the page element that the layer is drawn into. */
  portalId: string;
  /** Escape, or the phone's back button, was pressed while nothing lay above this layer. */
  onEsc?: () => void;
}

/** What a screen reader calls the dialog: its heading, which may come only with what is still loading. */
function nameAfterHeading(dialog: HTMLElement, portalId: string) {
  const heading = dialog.querySelector('h1, h2, h3');
  if (!heading || dialog.ariaLabel || document.getElementById(dialog.getAttribute('aria-labelledby') ?? '')) return;
  heading.id ||= `${portalId}-title`;
  dialog.setAttribute('aria-labelledby', heading.id);
}

/** A layer over the whole screen. While it is there the page below keeps its place and can't be reached. */
export function Overlay({ portalId, onEsc, className, ...rest }: Props) {
  const [place, setPlace] = useState<HTMLElement>();
  const escape = useEffectEvent(() => {
    onEsc?.();
    return !!onEsc;
  });

  // The place stands in the page before anything is drawn into it, so that its content can measure itself and take the focus.
  useLayoutEffect(() => {
    const element = document.createElement('div');
    if (!document.getElementById(portalId)) element.id = portalId;
    document.getElementById('overlay-container')?.append(element);
    const close = openLayer(element, 'overlay', () => escape());
    // oxlint-disable-next-line react/set-state-in-effect
    setPlace(element);
    return () => {
      close();
      element.remove();
    };
  }, [portalId]);

  useLayoutEffect(() => {
    if (!place) return;
    const dialog = place.querySelector<HTMLElement>('dialog, [role=dialog]');
    if (dialog) nameAfterHeading(dialog, portalId);
    focusLayer(place, dialog ?? place);
    const changes = new MutationObserver(() => dialog && nameAfterHeading(dialog, portalId));
    changes.observe(place, { childList: true, subtree: true });
    return () => changes.disconnect();
  }, [place, portalId]);

  return place && createPortal(<div {...rest} className={clsx(styles.Overlay, className)} />, place);
}
