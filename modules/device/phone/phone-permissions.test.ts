import { firstValueFrom } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { createPhonePermissions } from './phone-permissions';

afterEach(() => delete window.phone);

const always =
  <Answer>(answer: Answer): PhoneQuestion<Answer> =>
  (success) =>
    success(answer);

function usePhone(platform: string, location: PhonePermission, { isLocationOn = true, ...others }: Record<string, unknown> = {}) {
  const permissions = {
    getNotifications: always('not requested'),
    getLocation: always(location),
    isLocationOn: always(isLocationOn),
    getLocationMode: always('high accuracy'),
    isWifiAvailable: always(true),
    isCameraAvailable: (_success: unknown, failure: (error: unknown) => void) => failure('no camera'),
    onLocationChange: () => {},
    ...others,
  };
  window.phone = { device: { platform }, permissions } as unknown as Phone;
}

test.each([
  ['Android', 'not requested', true, { inUse: false, canRequestBackground: true, canRequestInUse: false }],
  ['Android', 'not requested', false, { gpsEnabled: false, canRequestBackground: true, canRequestInUse: true }],
  ['Android', 'denied', true, { canRequestBackground: true, getHighAccuracyPermission: true }],
  ['iOS', 'denied', true, { canRequestBackground: false, canReRequest: true, getHighAccuracyPermission: false }],
  ['Android', 'denied always', true, { inUse: false, canRequestBackground: false }],
  ['iOS', 'granted when in use', true, { inUse: true, background: false, canRequestBackground: true }],
  ['iOS', 'granted', true, { inUse: true, background: true, canRequestBackground: false }],
] as const)('%s with a location that is %s (and on: %s)', async (platform, location, isLocationOn, expected) => {
  usePhone(platform, location, { isLocationOn });
  const permissions = await firstValueFrom(createPhonePermissions().permissions$);
  expect(permissions).toMatchObject({ push: null, camera: false, wifi: true, backgroundRefresh: true, location: expected });
});

test('tells of changes only, and keeps what it knows when the phone fails to answer', async () => {
  const getLocation = vi.fn<PhoneQuestion<PhonePermission>>(always('denied'));
  usePhone('iOS', 'denied', { getLocation });
  const { permissions$, refreshPermissions } = createPhonePermissions();
  const seen: boolean[] = [];
  permissions$.subscribe(({ location }) => seen.push(location.inUse));
  const refresh = async () => {
    refreshPermissions();
    await new Promise((resolve) => setTimeout(resolve));
  };
  await refresh();
  getLocation.mockImplementationOnce((_success, failure) => failure('busy'));
  await refresh();
  getLocation.mockImplementation(always('granted'));
  await refresh();
  expect(seen).toEqual([false, true]);
});

test('a phone that tells nothing of notifications tells the rest', async () => {
  usePhone('Android', 'granted', { getNotifications: (_success: unknown, failure: (error: unknown) => void) => failure('busy') });
  const permissions = await firstValueFrom(createPhonePermissions().permissions$);
  expect(permissions).toMatchObject({ push: null, location: { inUse: true } });
});

test.each([
  ['Android', 'user agreed', true],
  ['Android', 'not now', false],
  ['iOS', 'not now', true],
])('a better location on %s, answered by "%s"', async (platform, answer, expected) => {
  usePhone(platform, 'granted', { requestHighAccuracy: always(answer) });
  expect(await createPhonePermissions().permissionFunctions.requestHighAccuracyLocationPermission()).toBe(expected);
});
