import type { default as Client, Channel } from 'pusher-js';
import { settings } from 'core/settings';
import { platformTests } from './device';

/** Asks the backend whether a connection may listen to a channel. */
export type Authorize = (question: { socket_id: string; channel_name: string }) => Promise<{ auth: string }>;

export interface Listener {
  events: readonly string[];
  onEvent: (event: string, payload: unknown) => void;
  /** Each time that the channel begins to be heard: at first, and whenever the line has come back. */
  onListening: () => void;
}

let client: Promise<Client> | undefined;

async function connect(authorize: Authorize) {
  const { default: Pusher } = await import('pusher-js');
  const { key, cluster, host } = settings.realtime;
  const connection = new Pusher(key, {
    cluster,
    forceTLS: !host,
    ...(host && { wsHost: host.hostname, wsPort: Number(host.port), enabledTransports: ['ws'] }),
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
  connection.connection.bind('connected', () => console.log('[Pusher] connection established'));
  connection.connection.bind('disconnected', () => console.log('[Pusher] connection closed'));
  return connection;
}

/** The one client of the run; its code is fetched when somebody first listens. */
function getRealtimeClient(authorize: Authorize) {
  client ??= connect(authorize).catch((failure: unknown) => {
    client = undefined;
    throw failure;
  });
  return client;
}

/** Listens to a channel of the realtime service until the returned function is called. The connection itself stays open. */
export function listenTo(name: string, authorize: Authorize, { events, onEvent, onListening }: Listener) {
  let stopped = false;
  let channel: Channel | undefined;
  const subscribe = () =>
    getRealtimeClient(authorize).then(
      (pusher) => {
        if (stopped) return;
        if (channel) return void pusher.subscribe(name); // refused before, or heard already
        channel = pusher.subscribe(name);
        channel.bind('pusher:subscription_succeeded', onListening);
        for (const event of events) channel.bind(event, (payload: unknown) => onEvent(event, payload));
      },
      (failure: unknown) => console.warn('[Pusher]', failure),
    );
  void subscribe();
  window.addEventListener('online', subscribe);
  return () => {
    stopped = true;
    window.removeEventListener('online', subscribe);
    if (!channel) return;
    channel.unbind();
    void client?.then((pusher) => pusher.unsubscribe(name));
  };
}
