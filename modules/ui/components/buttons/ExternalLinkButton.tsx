import type { ComponentProps, MouseEvent } from 'react';
import { isProductPage } from 'core/browser/product-pages';
import { getMailTokenUrl } from 'core/navigation/external-pages';
import { platformTests } from 'platform/device';
import { buttonClass, type ButtonVariants } from './button-variants';
import styles from './Button.module.css';

interface Props extends ButtonVariants, Omit<ComponentProps<'a'>, 'className'> {
  href: string;
}

/** The app has no window for other pages: the phone's browser shows them, and the product's own with the session. */
async function openInSystemBrowser(url: string) {
  window.open(isProductPage(url) ? await getMailTokenUrl(url) : url, '_system');
}

/** A link out of the program (a form, a mail address) that looks like a button. */
export function ExternalLinkButton({
  href,
  size,
  inverted,
  invertedBorder,
  gradient,
  plain,
  className,
  onClick,
  children,
  ...rest
}: Props) {
  const open = (event: MouseEvent<HTMLAnchorElement>) => {
    if (platformTests.isAppBuild()) {
      event.preventDefault();
      void openInSystemBrowser(href);
    }
    onClick?.(event);
  };
  return (
    <a
      rel="noopener noreferrer"
      {...rest}
      href={href}
      className={buttonClass({ size, inverted, invertedBorder, gradient, plain, className }, styles.Link)}
      onClick={open}
    >
      <span className={styles.LinkChildren}>{children}</span>
    </a>
  );
}
