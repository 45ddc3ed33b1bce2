import Pusher from 'pusher-js';
import { serviceSettings } from 'core/settings/services';
import { platformTests } from './device';

/** Asks the backend whether a connection may listen to a channel. */
export type Authorize = (question: { socket_id: string; channel_name: string }) => Promise<{ auth: string }>;

export interface Listener {
  events: readonly string[];
  onEvent: (event: string, payload: unknown) => void;
  /** Each time that the channel begins to be heard: at first, and whenever the line has come back. */
  onListening: () => void;
}

function connect(authorize: Authorize) {
  const { key, cluster, host } = serviceSettings.realtime;
  const client = new Pusher(key, {
    cluster,
    forceTLS: host?.protocol !== 'http:',
    ...(host && {
      wsHost: host.hostname,
      wsPort: Number(host.port) || 80,
      wssPort: Number(host.port) || 443,
      enabledTransports: ['ws', 'wss'],
    }),
    // A phone that slept learns within half a minute that its line is dead.
    activityTimeout: 25_000,
    pongTimeout: 5_000,
    ignoreNullOrigin: platformTests.isAppBuild(), // the pages of a web view have none
    channelAuthorization: {
      customHandler: ({ socketId, channelName }, answer) =>
        void authorize({ socket_id: socketId, channel_name: channelName }).then(
          (record) => answer(null, record),
          (failure: unknown) => answer(failure instanceof Error ? failure : new Error('Not authorized'), null),
        ),
    },
  });
  client.connection.bind('connected', () => console.log('[Pusher] connection established'));
  client.connection.bind('state_change', ({ previous }: { previous: string }) => {
    if (previous === 'connected') console.log('[Pusher] connection closed');
  });
  return client;
}

let client: Pusher | undefined;
/** The one client of the run. It is never closed. */
const getRealtimeClient = (authorize: Authorize) => (client ??= connect(authorize));

/** Listens to a channel of the realtime service until it is left. */
export function listenTo(name: string, authorize: Authorize, { events, onEvent, onListening }: Listener) {
  const pusher = getRealtimeClient(authorize);
  const channel = pusher.subscribe(name);
  channel.bind('pusher:subscription_succeeded', onListening);
  for (const event of events) channel.bind(event, (payload: unknown) => onEvent(event, payload));
  /** The client waits longer and longer between its tries. A network that is back, or a phone that wakes up, ends the waiting. */
  function revive() {
    if (document.hidden) return;
    if (pusher.connection.state === 'connected') return void pusher.subscribe(name); // it may have been refused before
    pusher.disconnect();
    pusher.connect();
  }
  window.addEventListener('online', revive);
  document.addEventListener('visibilitychange', revive);
  return {
    isHeard: () => channel.subscribed,
    leave() {
      window.removeEventListener('online', revive);
      document.removeEventListener('visibilitychange', revive);
      channel.unbind();
      pusher.unsubscribe(name);
    },
  };
}
