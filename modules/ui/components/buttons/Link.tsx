import type { ComponentProps, MouseEvent } from 'react';
import { addressOf, browserHistory, type Target } from 'core/navigation/history';
import { platformTests } from 'platform/device';

type Props = Omit<ComponentProps<'a'>, 'href'> & {
  /** A path of the program, with or without the language and the slashes around it. */
  to: Target;
  state?: object;
  replace?: boolean;
};

/** The program's one link to its own pages. */
export function Link({ to, state, replace, target, onClick, children, ...rest }: Props) {
  // The app has no other window.
  const opensIn = platformTests.isAppBuild() ? undefined : target;
  const follow = (event: MouseEvent<HTMLAnchorElement>) => {
    onClick?.(event);
    const opensElsewhere = event.button !== 0 || event.metaKey || event.ctrlKey || event.shiftKey || event.altKey;
    if (event.defaultPrevented || opensElsewhere || (opensIn && opensIn !== '_self')) return;
    event.preventDefault();
    browserHistory[replace ? 'replace' : 'push'](to, state);
  };
  return (
    <a {...rest} target={opensIn} href={addressOf(to, state)} onClick={follow}>
      {children}
    </a>
  );
}
