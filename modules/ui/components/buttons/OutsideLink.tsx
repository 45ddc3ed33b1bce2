import type { ComponentProps } from 'react';
import { openExternalPage } from 'core/navigation/external-pages';
import { platformTests } from 'platform/device';

/** A link out of the program within a text: it opens in a tab of its own, in the app in the phone's browser. */
export const OutsideLink = ({ href, onClick, children, ...rest }: ComponentProps<'a'> & { href: string }) => (
  <a
    {...rest}
    href={href}
    target="_blank"
    rel="noopener noreferrer"
    onClick={(event) => {
      onClick?.(event);
      if (!platformTests.isAppBuild()) return;
      event.preventDefault();
      void openExternalPage(href);
    }}
  >
    {children}
  </a>
);
