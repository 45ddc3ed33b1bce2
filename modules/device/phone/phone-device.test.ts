import { NEVER, firstValueFrom, of } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { browserHistory } from 'core/navigation/history';
import { openLayer } from 'modules/ui/components/layers/layers';
import { startPhoneDevice } from './phone-device';

const granted: PhoneQuestion<PhonePermission> = (success) => success('granted');
const yes: PhoneQuestion<boolean> = (success) => success(true);
const position = (latitude: number, sample?: boolean): PhonePosition => ({ coords: { latitude, longitude: 5 }, sample });

const exit = vi.fn();
const getCurrentPosition = vi.fn<PhoneBackgroundLocation['getCurrentPosition']>();
const stop = vi.fn<PhoneQuestion<unknown>>((success) => success(null));

const backgroundLocation: PhoneBackgroundLocation = {
  configure: (_options, success) => success({}),
  on: (_event, listener) => listener(position(1)),
  un: () => {},
  start: (_success, failure) => failure('started already'),
  stop,
  getCurrentPosition,
};

beforeEach(() => {
  exit.mockClear();
  window.phone = {
    exit,
    permissions: {
      getLocation: granted,
      isLocationOn: yes,
      isWifiAvailable: yes,
      isCameraAvailable: yes,
      onLocationChange: () => {},
    },
    backgroundLocation,
    push: {
      start() {
        throw new Error('no push on this phone');
      },
    },
  } as unknown as Phone;
});
afterEach(() => delete window.phone);

test('the others go on when a service fails, and the back button closes, leads back or leaves the app', () => {
  const { permissionFunctions, pushEvents$ } = startPhoneDevice({ authState$: NEVER, accountId$: of(null) });
  expect(pushEvents$.subscribe().closed).toBe(false);
  expect(permissionFunctions.startPush).toBeTypeOf('function');

  const done: string[] = [];
  exit.mockImplementation(() => void done.push('exit'));
  vi.spyOn(browserHistory, 'goBack').mockImplementation(() => void done.push('back'));
  vi.spyOn(browserHistory, 'replace').mockImplementation((path) => void done.push(`to ${String(path)}`));
  const pressAt = (pathname: string) => {
    vi.spyOn(browserHistory, 'location', 'get').mockReturnValue({ ...browserHistory.location, pathname });
    document.dispatchEvent(new Event('backbutton'));
    return done.splice(0).join();
  };
  const dialog = document.body.appendChild(document.createElement('div'));
  const close = openLayer(dialog, 'overlay', () => done.push('close') > 0);
  expect(pressAt('/')).toBe('close');
  close();
  const answers = ['/', '/de/', '/host/home/', '/messages/', '/messages/a/chat/', '/favorites/'].map(pressAt);
  expect(answers).toEqual(['exit', 'exit', 'exit', 'to /', 'back', 'back']);
});

test('a phone that may be followed is located by its own means, for no longer than that takes', async () => {
  const { location$, locationFunctions } = startPhoneDevice({ authState$: NEVER, accountId$: of(null) });
  expect((await firstValueFrom(location$)).location.latitude).toBe(1);

  getCurrentPosition.mockImplementation((success) => [position(2, true), position(3)].forEach(success));
  stop.mockClear();
  expect(await locationFunctions.getLocation()).toMatchObject({ location: { latitude: 3 }, source: 'GPS', quality: 'STREET' });
  expect(stop).toHaveBeenCalledTimes(1);

  vi.stubGlobal('fetch', () => Promise.resolve(Response.json({ lat: 52, lon: 5 })));
  getCurrentPosition.mockImplementation((_success, failure) => failure('no satellites'));
  expect((await locationFunctions.getLocation()).source).toBe('IP');
  expect((await firstValueFrom(location$)).location.latitude).toBe(3);
  vi.unstubAllGlobals();
});
