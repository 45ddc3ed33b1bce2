import { createHmac } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import type { Context } from 'hono';
import { WebSocketServer, type WebSocket } from 'ws';
import { worldState } from '../world';

/** The realtime service in small: private channels, over which the backend alone speaks. */
const server = new WebSocketServer({ noServer: true });

interface Connection {
  socket: WebSocket;
  channels: Set<string>;
}
const connections = new Map<string, Connection>();
/** Which connections a world has let in: its events reach no other one. */
const admitted = worldState(() => new Set<string>());

const SECRET = 'sandbox';
const authOf = (connectionId: string, channel: string) =>
  `sandbox:${createHmac('sha256', SECRET).update(`${connectionId}:${channel}`).digest('hex')}`;

/** What lets a connection into a channel. Whether it may is the caller's question. */
export function admit(c: Context, connectionId: string, channel: string) {
  admitted(c).add(connectionId);
  return { auth: authOf(connectionId, channel) };
}

export function publish(c: Context, channel: string, event: string, payload: unknown) {
  for (const id of admitted(c)) {
    const connection = connections.get(id);
    if (!connection) admitted(c).delete(id);
    else if (connection.channels.has(channel)) {
      connection.socket.send(JSON.stringify({ event, channel, data: JSON.stringify(payload) }));
    }
  }
}

interface Told {
  event?: string;
  data?: { channel?: string; auth?: string } | null;
}

/** Anybody can send anything over a socket. */
function read(text: string): Told {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

/** Takes over a request for a web socket. */
export function connect(request: IncomingMessage, stream: Duplex, head: Buffer) {
  server.handleUpgrade(request, stream, head, (socket) => {
    const id = `${process.pid}.${Math.floor(Math.random() * 1e9)}`;
    const channels = new Set<string>();
    connections.set(id, { socket, channels });
    const tell = (event: string, data: unknown, channel?: string) =>
      socket.send(JSON.stringify({ event, channel, data: JSON.stringify(data) }));
    tell('pusher:connection_established', { socket_id: id, activity_timeout: 120 });
    socket.on('message', (text) => {
      const { event, data } = read(String(text));
      const { channel = '', auth } = data ?? {};
      if (event === 'pusher:ping') tell('pusher:pong', {});
      if (event === 'pusher:unsubscribe') channels.delete(channel);
      if (event !== 'pusher:subscribe') return;
      if (auth !== authOf(id, channel)) return tell('pusher:subscription_error', { type: 'AuthError', status: 401 }, channel);
      channels.add(channel);
      tell('pusher_internal:subscription_succeeded', {}, channel);
    });
    socket.on('close', () => connections.delete(id));
    socket.on('error', () => socket.terminate());
  });
}
