import { EMPTY, catchError, distinctUntilKeyChanged, filter, from, map, switchMap, tap, type Observable } from 'rxjs';
import { Analytics } from 'core/analytics/analytics';
import { trackEvent } from 'core/analytics/track-event';
import { whenIdle } from 'core/analytics/when-idle';
import { fetchInterest, sendInterest, type InterestRecord } from 'core/api/interest';
import type { AuthInfo, AuthState } from 'modules/auth/auth-state';
import { deviceInfo } from 'platform/native/device';
import { phone } from 'platform/phone';
import type { PermissionState } from '../app-services';

const untilIdle = () => new Promise<void>((resolve) => whenIdle(resolve, 1000));

/** Without what is unknown. */
const entriesOf = (prefix: string, values: Record<string, unknown>): InterestRecord =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) => (value === undefined ? [] : [[prefix + name, String(value)]])),
  );

const permissionEntries = ({ camera, push, location }: PermissionState) =>
  entriesOf('APP.perms.', { camera, 'gps.inUse': location.inUse, 'gps.always': location.background, push });

/** Keeps one account's record on the backend true, by what has changed since it was read or sent. */
function createUpload(stored: InterestRecord) {
  const known = { ...stored };
  return async (current: InterestRecord) => {
    const changed = Object.entries(current).filter(([name, value]) => known[name] !== value);
    if (changed.length === 0) return;
    Object.assign(known, Object.fromEntries(changed));
    await untilIdle();
    await sendInterest(Object.fromEntries(changed)).catch(() => {
      for (const [name] of changed) delete known[name]; // the next change takes them along
    });
  };
}

function reportOpening(stored: InterestRecord, upload: ReturnType<typeof createUpload>) {
  const platform = phone.platformId();
  const { manufacturer, model, uuid } = deviceInfo() ?? {};
  const device = { platform, device: manufacturer, devicemodel: model, deviceuuid: uuid };
  Analytics.appOpen(device);
  void upload(entriesOf('APP.', device));

  const now = new Date().toISOString().slice(0, 19);
  const isFirst = !stored['APP.firstopen'];
  void upload({ 'APP.lastopen': now, ...(isFirst && { 'APP.firstopen': now }) });
  if (!isFirst) return;
  trackEvent(
    { type: 'view', subject: 'First time app open', value: platform, valueString: platform },
    { category: 'App', action: 'First open', label: platform },
  );
}

/** Tells the backend on what phone somebody uses the app, and what it may do there. */
export function keepInterest(authState$: Observable<AuthState>, permissions$: Observable<PermissionState>) {
  const confirmed$ = authState$.pipe(
    filter(({ fromCache, offline }) => !fromCache && !offline),
    map(({ authInfo }) => authInfo),
    filter((authInfo): authInfo is AuthInfo => !!authInfo?.token),
    distinctUntilKeyChanged('accountId'),
  );
  const stored$ = confirmed$.pipe(
    switchMap(() => from(untilIdle().then(fetchInterest)).pipe(catchError(() => EMPTY))), // then nothing is told of them
  );
  stored$
    .pipe(
      switchMap((stored) => {
        const upload = createUpload(stored);
        queueMicrotask(() => reportOpening(stored, upload)); // the permissions go first
        return permissions$.pipe(tap((permissions) => void upload(permissionEntries(permissions))));
      }),
    )
    .subscribe();
}
