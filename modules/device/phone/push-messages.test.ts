import { Subject } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Analytics } from 'core/analytics/analytics';
import { provideServices } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import type { Flux } from 'core/store/flux';
import { menuActions } from 'modules/shell/menu-actions';
import type { PushMessageData } from '../app-services';
import { followPushMessages } from './push-messages';

const opened$ = new Subject<PushMessageData>();
const received$ = new Subject<PushMessageData>();
const links$ = new Subject<string>();

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(Analytics, 'track').mockReturnValue();
  provideServices({ flux: { actions: { menu: menuActions() } } as unknown as Flux });
  browserHistory.push('/start/');
});
followPushMessages({ opened$, received$ }, links$);
afterEach(() => void vi.useRealTimers());

const place = () => browserHistory.location.pathname;

test.each<[PushMessageData, string]>([
  [{ type: 'booking', id: '7' }, '/schedule/7/details/'],
  [{ type: 'message', id: '7' }, '/messages/7/chat/'],
  [{ type: 'search', country: 'South Korea', city: 'Seoul' }, '/s/south-korea/seoul/'],
  [{ type: 'search', country: 'South Korea' }, '/start/'],
  [{ type: 'url', url: 'https://www.tavendi.example/favorites/' }, '/favorites/'],
  [{ templateName: 'news' }, '/start/'],
])('opening %o leads to %s', (message, expected) => {
  received$.next(message);
  expect(place()).toBe('/start/');
  opened$.next(message);
  expect(place()).toBe(expected);
});

test('a notification with a link is left to the link; the first one’s pause ends it', () => {
  const openAfter = (milliseconds: number, id: string) => {
    vi.advanceTimersByTime(milliseconds);
    opened$.next({ type: 'message', id, templateName: 'hello', language: 'en' });
    return place();
  };
  links$.next('tavendi://favorites/');
  vi.advanceTimersByTime(3000);
  links$.next('tavendi://schedule/');
  expect(openAfter(1000, 'early')).toBe('/start/');
  expect(Analytics.track).not.toHaveBeenCalled();
  expect(openAfter(2000, 'late')).toBe('/messages/late/chat/');
  expect(Analytics.track).toHaveBeenCalledWith('App', 'PushMessageOpen', 'hello_en');
});
