import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { browserHistory } from 'core/navigation/history';
import * as externalPages from 'core/navigation/external-pages';
import { settings } from 'core/settings';
import { platformTests } from 'platform/device';
import { ExternalLinkButton } from './ExternalLinkButton';
import { NavigationButton } from './NavigationButton';

afterEach(cleanup);

it.each([false, true])('navigates after the press was counted (replacing: %s)', (isReplace) => {
  browserHistory.push('/start/');
  const order: string[] = [];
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

it('hands the session to the product’s own pages only', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  vi.spyOn(externalPages, 'getMailTokenUrl').mockImplementation((url) => Promise.resolve(`login:${url}`));
  const press = async (href: string) => {
    const { unmount } = render(<ExternalLinkButton href={href}>Out</ExternalLinkButton>);
    const isFollowed = fireEvent.click(screen.getByText('Out'));
    await Promise.resolve();
    unmount();
    return isFollowed;
  };
  expect(await press('mailto:hello@tavendi.example')).toBe(true);
  expect(open).not.toHaveBeenCalled();

  vi.spyOn(platformTests, 'isAppBuild').mockReturnValue(true);
  const own = `${settings.productOrigin}/survey`;
  const foreign = [`https://forms.example/?from=${settings.productOrigin}`, 'mailto:hello@tavendi.example'];
  for (const href of [own, ...foreign]) expect(await press(href)).toBe(false);
  expect(open.mock.calls).toEqual([`login:${own}`, ...foreign].map((url) => [url, '_system']));
});
