import { NEVER, firstValueFrom, of } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { trackLocation } from './location';
import { completePermissions } from './permissions-interface';
import { createWebPermissions } from './web-permissions';

afterEach(() => {
  vi.unstubAllGlobals();
  localStorage.clear();
});

const here = { coords: { latitude: 41.9, longitude: 12.5 } };
type Ask = (success: (position: typeof here) => void, failure: (error: object) => void) => void;

/** A browser that answers questions for the position, and tells how the permission stands or has no words for it. */
const browser = (getCurrentPosition: Ask, state?: string) =>
  vi.stubGlobal('navigator', {
    geolocation: { getCurrentPosition },
    permissions: state && {
      query: ({ name }: { name: string }) =>
        name === 'geolocation' ? Promise.resolve({ state }) : Promise.reject(new TypeError('unknown')),
    },
  });

test.each([
  ['granted', { inUse: true, canRequestInUse: false }],
  ['prompt', { inUse: false, canRequestInUse: true }],
  ['denied', { inUse: false, canRequestInUse: false }],
])('a permission that is %s', async (state, location) => {
  browser(() => {}, state);
  expect(await firstValueFrom(createWebPermissions().permissions$)).toMatchObject({ push: false, camera: false, location });
});

test('a browser without words for permissions is remembered by its last answer', async () => {
  let isRefused = true;
  browser((success, failure) => (isRefused ? failure({ code: 1, PERMISSION_DENIED: 1 }) : success(here)));
  const { permissionFunctions, refreshPermissions } = createWebPermissions();
  expect((await refreshPermissions()).location.canRequestInUse).toBe(true);
  expect(await permissionFunctions.requestLocationInUsePermission()).toBe(false);
  expect((await refreshPermissions()).location.canRequestInUse).toBe(false);
  isRefused = false;
  expect(await permissionFunctions.requestLocationInUsePermission()).toBe(true);
});

test('a position of the device is kept when only the network address is known later', async () => {
  vi.stubGlobal('fetch', () => Promise.resolve(Response.json({ lat: 52, lon: 5 })));
  let works = false;
  browser((success, failure) => (works ? success(here) : failure({})), 'granted');
  const { permissions$ } = createWebPermissions();
  const { location$, getLocation } = trackLocation({ permissions$, accountId$: NEVER });
  const sourceNow = async () => (await firstValueFrom(location$)).source;

  await getLocation();
  expect(await sourceNow()).toBe('IP');
  works = true;
  await getLocation();
  works = false;
  expect((await getLocation()).source).toBe('IP');
  expect(await sourceNow()).toBe('GPS');
});

test('without a network there is no location, and the next one is found', async () => {
  browser(() => {}, 'prompt');
  vi.stubGlobal('fetch', () => Promise.resolve(new Response('', { status: 500 })));
  const { getLocation } = trackLocation({ ...createWebPermissions(), accountId$: of(null) });
  await expect(getLocation()).rejects.toThrow('unable to resolve location by ip');
  vi.stubGlobal('fetch', () => Promise.resolve(Response.json({ lat: 52, lon: 5 })));
  expect((await getLocation()).location.latitude).toBe(52);
});

test.each([
  ['notifications', { state: 'prompt' }],
  ['camera', { state: 'denied' }],
  ['microphone', { state: 'granted', stream: 'audio' }],
  ['geolocation', { state: 'prompt', coords: here.coords }],
  ['bluetooth', { message: 'navigator.bluetooth not supported' }],
  ['speaker', { message: "speaker can't be requested (yet?)" }],
  ['constructor', { message: 'Unknown PermissionName: constructor' }],
])('a browser that can’t request permissions learns it: %s', async (name, expected) => {
  browser((success) => success(here));
  vi.stubGlobal('Notification', { requestPermission: () => Promise.resolve('default') });
  const getUserMedia = ({ audio }: { audio?: boolean }) =>
    audio ? Promise.resolve('audio') : Promise.reject(new DOMException('', 'NotAllowedError'));
  Object.assign(navigator, { mediaDevices: { getUserMedia } });
  completePermissions();
  const { request } = navigator.permissions as unknown as { request(descriptor: object): Promise<object> };
  expect(await request({ name }).catch((failure: Error) => failure)).toMatchObject(expected);
});
