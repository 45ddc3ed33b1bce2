import type { ComponentProps, MouseEvent } from 'react';
import { isProductPage } from 'core/browser/product-pages';
import { getMailTokenUrl } from 'core/navigation/external-pages';
import { platformTests } from 'platform/device';

/** The app has no window for other pages: the phone's browser shows them, and the product's own with the session. */
async function openInSystemBrowser(url: string) {
  window.open(isProductPage(url) ? await getMailTokenUrl(url) : url, '_system');
}

/** A link that may lead out of the program. With the target "_blank" the program stays open beside it. */
export function ExternalAnchor({ href, onClick, children, ...rest }: ComponentProps<'a'>) {
  const open = (event: MouseEvent<HTMLAnchorElement>) => {
    const leadsOutside = !!href && /^[a-z]+:/i.test(href);
    if (leadsOutside && platformTests.isAppBuild()) {
      event.preventDefault();
      void openInSystemBrowser(href);
    }
    onClick?.(event);
  };
  return (
    <a rel="noopener noreferrer" {...rest} href={href} onClick={open}>
      {children}
    </a>
  );
}
