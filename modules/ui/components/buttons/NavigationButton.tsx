import type { ComponentProps } from 'react';
import { browserHistory, type Target } from 'core/navigation/history';
import { localizePath } from 'core/navigation/localized-path';

interface Props extends Omit<ComponentProps<'button'>, 'onClick'> {
  /** Without a target the button leads nowhere; disable it. */
  to?: Target;
  isReplace?: boolean;
  /** Called before the page changes. */
  analyticsCallback?: () => void;
}

function localize(to: Target): Target {
  if (typeof to === 'string') return localizePath(to);
  return to.pathname === undefined ? to : { ...to, pathname: localizePath(to.pathname) };
}

/** A button, without a look of its own, that leads to a page of the program. */
export function NavigationButton({ to, isReplace, analyticsCallback, children, ...rest }: Props) {
  const go = () => {
    analyticsCallback?.();
    if (to) browserHistory[isReplace ? 'replace' : 'push'](localize(to));
  };
  return (
    <button type="button" {...rest} onClick={go}>
      {children}
    </button>
  );
}
