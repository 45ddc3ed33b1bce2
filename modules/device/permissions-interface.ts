/*
 * Adds query and request to navigator.permissions where the browser lacks them.
 * completePermissions has to run before queryPermission in such browsers, because that takes query
 * for granted. A request is looked up by name in REQUESTS, whose entries call the browser's own
 * function for that permission and turn the outcome into a state.
 */
import { deviceStorage } from 'core/browser/device-storage';

/** What came of the last question for a position, for browsers that can't be asked how a permission stands. */
export const LAST_ANSWER = 'geolocationPermission';

/**
 * Only the name is common to all. The other options are read by the entry of REQUESTS that the
 * name selects.
 */
interface Descriptor {
  name: string;
  [option: string]: unknown;
}
interface Answer {
  state: 'granted' | 'denied' | 'prompt';
  [result: string]: unknown;
}
/** The browser's interface for permissions, some parts of which few browsers have. */
interface Permissions {
  query?(descriptor: Descriptor): Promise<Answer>;
  request?(descriptor: Descriptor): Promise<Answer>;
}

/**
 * Looked up at each call, because completePermissions may create the object after this module has
 * loaded.
 */
const permissions = () => navigator.permissions as unknown as Permissions;

/** Without a question for it, a permission stands as it was answered last. */
async function query({ name }: Descriptor): Promise<Answer> {
  // Any other permission counts as denied here instead of rejecting.
  if (name !== 'geolocation') return { state: 'denied' };
  const last = deviceStorage.read(LAST_ANSWER) as Answer['state'] | null;
  // A kept answer wins. With none, a browser that has geolocation gives "prompt".
  return { state: last ?? ('geolocation' in navigator ? 'prompt' : 'denied') };
}

/** How a permission stands. Rejects for those that the browser doesn't know. */
export const queryPermission = (descriptor: Descriptor) => permissions().query!(descriptor);

/** Grants with what was asked for. One kind of failure is the visitor's no. */
async function grantedUnless(refusal: RegExp, ask: () => Promise<object>, denied = {}): Promise<Answer> {
  try {
    // The state comes last, so nothing that ask returns can replace it.
    return { ...(await ask()), state: 'granted' };
  } catch (failure) {
    // The error's name decides. For push, a NotAllowedError gives a null subscription and
    // "denied", while an AbortError is thrown on, so that a breakdown isn't taken for a no.
    if (failure instanceof Error && refusal.test(failure.name)) return { ...denied, state: 'denied' };
    throw failure;
  }
}

function workerOf({ serviceWorker }: Descriptor) {
  if (serviceWorker instanceof ServiceWorkerRegistration) return serviceWorker;
  throw new TypeError('serviceWorker must be a ServiceWorkerRegistration');
}

/**
 * The stream is handed over running, so whoever asked for it has to stop its tracks.
 */
const media =
  (kind: 'video' | 'audio') =>
  ({ constraints = true, peerIdentity }: Descriptor) =>
    grantedUnless(/^(PermissionDenied|NotAllowed)Error$/, async () => ({
      stream: await navigator.mediaDevices.getUserMedia({ [kind]: constraints, peerIdentity } as MediaStreamConstraints),
    }));

/**
 * Notifications say "default" where permissions say "prompt".
 */
const NOTIFICATIONS = { default: 'prompt', granted: 'granted', denied: 'denied' } as const;

interface Bluetooth {
  requestDevice(options: object): Promise<object>;
}

const REQUESTS: Record<string, (descriptor: Descriptor) => Promise<Answer>> = {
  async geolocation(descriptor) {
    // Failing to find a position resolves to null instead of rejecting, since a timeout isn't a
    // refusal; the query below tells the state.
    const position = await new Promise<GeolocationPosition | null>((resolve) =>
      navigator.geolocation.getCurrentPosition(resolve, () => resolve(null), descriptor as PositionOptions),
    );
    // Must come after the position, as the visitor's answer to that question can change the state.
    const answer = await queryPermission(descriptor);
    return position ? { state: answer.state, coords: position.coords, timestamp: position.timestamp } : answer;
  },
  async notifications() {
    const answer = await Notification.requestPermission();
    if (!Object.hasOwn(NOTIFICATIONS, answer)) throw new TypeError(`Unknown answer: ${answer}`);
    return { state: NOTIFICATIONS[answer] };
  },
  async push(descriptor) {
    const { pushManager } = workerOf(descriptor);
    const { userVisibleOnly, applicationServerKey } = descriptor as PushSubscriptionOptionsInit;
    const subscribe = async () => ({ subscription: await pushManager.subscribe({ userVisibleOnly, applicationServerKey }) });
    return grantedUnless(/^NotAllowedError$/, subscribe, { subscription: null });
  },
  midi({ sysex, software }) {
    const ask = async () => ({ access: await navigator.requestMIDIAccess({ sysex, software } as MIDIOptions) });
    return grantedUnless(/^SecurityError$/, ask, { access: false });
  },
  camera: media('video'),
  microphone: media('audio'),
  async 'background-sync'(descriptor) {
    const { sync } = workerOf(descriptor) as unknown as { sync: { register(tag: unknown): Promise<void> } };
    return grantedUnless(/^NotAllowedError$/, async () => {
      await sync.register(descriptor['tag']);
      return {};
    });
  },
  async bluetooth(descriptor) {
    const { bluetooth } = navigator as { bluetooth?: Bluetooth };
    if (!bluetooth) throw new TypeError('navigator.bluetooth not supported');
    // Choosing a device is no lasting grant: the next request opens the chooser again, hence
    // "prompt" even on success. A rejection goes straight to the caller.
    return { state: 'prompt', devices: [await bluetooth.requestDevice(descriptor)] };
  },
  'persistent-storage': async () => ({ state: (await navigator.storage.persist()) ? 'granted' : 'denied' }),
};
const NOT_YET = ['speaker', 'device-info'];

async function request(descriptor: Descriptor) {
  const { name } = descriptor;
  if (NOT_YET.includes(name)) throw new TypeError(`${name} can't be requested (yet?)`);
  // Checks own keys only, so that an inherited name such as "toString" isn't taken for an entry.
  if (!Object.hasOwn(REQUESTS, name)) throw new TypeError(`Unknown PermissionName: ${name}`);
  return REQUESTS[name]!(descriptor);
}

/** Gives the browser what it lacks to ask how permissions stand, and for more of them. */
export function completePermissions() {
  if (!navigator.permissions) Object.defineProperty(navigator, 'permissions', { value: {}, configurable: true });
  // Functions that the browser has itself are kept: one with query but no request gets only
  // request.
  permissions().query ??= query;
  permissions().request ??= request;
}
