/*
 * Checks the links and the navigating button against the real `browserHistory`: the order of
 * callback and page change, the match between an `href` and the address that navigation reaches,
 * and which addresses go through `window.open`. The history and the translator's language are
 * shared by the cases, so the first two start by pushing `/start/`.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { browserHistory } from 'core/navigation/history';
import { Translator } from 'core/i18n/translator';
import * as externalPages from 'core/navigation/external-pages';
import { settings } from 'core/settings';
import { platformTests } from 'platform/device';
import { ExternalLinkButton } from './ExternalLinkButton';
import { Link } from './Link';
import { NavigationButton } from './NavigationButton';

it.each([false, true])('navigates after the press was counted (replacing: %s)', (isReplace) => {
  browserHistory.push('/start/');
  const order: string[] = [];
  // The listener and the callback write to one list, so the expected array proves their order too.
  const stopListening = browserHistory.listen(({ pathname, search }, action) => order.push(`${action} ${pathname}${search}`));
  render(
    <NavigationButton
      to={{ pathname: '/host/', search: '?a=1' }}
      isReplace={isReplace}
      analyticsCallback={() => order.push(`counted at ${browserHistory.location.pathname}`)}
    >
      Host
    </NavigationButton>,
  );
  fireEvent.click(screen.getByText('Host'));
  stopListening();
  expect(order).toEqual(['counted at /start/', `${isReplace ? 'REPLACE' : 'PUSH'} /host/?a=1`]);
});

it('names the address that a press leads to', () => {
  Translator.setLanguageCode('de');
  browserHistory.push('/start/');
  const to = ['/experiences/italy', 'host/?a=1#b', '/en/', { search: '?a=2' }];
  render(to.map((target, i) => <Link key={i} to={target} />));
  const named = screen.getAllByRole('link').map((link) => link.getAttribute('href'));
  // Going back to `/start/` after each target lets `{ search: '?a=2' }`, which has no pathname,
  // start from the page where the links were rendered.
  const reached = to.map((target) => {
    browserHistory.replace(target);
    const { pathname, search, hash } = browserHistory.location;
    browserHistory.replace('/start/');
    return pathname + search + hash;
  });
  // Put back before the assertions, so that a failing one does not leave German behind.
  Translator.setLanguageCode('en');
  expect(named).toEqual(reached);
  expect(named[0]).toBe('/de/experiences/italy/');
});

it('hands the session to the product’s own pages only', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  vi.spyOn(externalPages, 'getMailTokenUrl').mockImplementation((url) => Promise.resolve(`login:${url}`));
  const press = async (href: string) => {
    const { unmount } = render(<ExternalLinkButton href={href}>Out</ExternalLinkButton>);
    // False when a handler called `preventDefault`, true when the browser is left to follow the
    // link.
    const isFollowed = fireEvent.click(screen.getByText('Out'));
    await Promise.resolve();
    unmount();
    return isFollowed;
  };
  expect(await press('mailto:hello@tavendi.example')).toBe(true);
  expect(open).not.toHaveBeenCalled();

  vi.spyOn(platformTests, 'isAppBuild').mockReturnValue(true);
  const own = `${settings.productOrigin}/survey`;
  // The first address holds the product's origin only in its query, so a plain substring check
  // would fail here.
  const foreign = [`https://forms.example/?from=${settings.productOrigin}`, 'mailto:hello@tavendi.example'];
  for (const href of [own, ...foreign]) expect(await press(href)).toBe(false);
  expect(await press('/favorites/')).toBe(true);
  expect(open.mock.calls).toEqual([`login:${own}`, ...foreign].map((url) => [url, '_system']));
});
