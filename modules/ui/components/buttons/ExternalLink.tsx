/*
 * Renders a pressable element in the tag the caller picks and sends a press to `openExternalPage`,
 * with the browser's own navigation cancelled first.
 */
import type { KeyboardEvent, ReactNode, SyntheticEvent } from 'react';
import { openExternalPage } from 'core/navigation/external-pages';

interface Props {
  url: string;
  elementType?: 'div' | 'span' | 'a';
  className?: string;
  children?: ReactNode;
}

/** Opens an address outside the program in a window of its own. */
export function ExternalLink({ url, elementType: Element = 'div', className, children }: Props) {
  const open = (event: SyntheticEvent) => {
    event.preventDefault();
    void openExternalPage(url);
  };
  if (Element === 'a') {
    return (
      <a href={url} className={className} onClick={open}>
        {children}
      </a>
    );
  }
  // Unlike an anchor with an `href`, a `div` or `span` gets no click from Enter, so the key is
  // handled here.
  const openByKey = (event: KeyboardEvent) => event.key === 'Enter' && open(event);
  return (
    <Element role="link" tabIndex={0} className={className} onClick={open} onKeyDown={openByKey}>
      {children}
    </Element>
  );
}
