import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import type { Duplex } from 'node:stream';

import type { ChatAnswer } from '../src/features/support/data/chat';
import { acceptWebSocket } from './core/webSocket';
import type { Backend } from './createBackend';
import { CHAT_HUB } from './help/chats';
import { mapTile } from './places/mapTile';

const PICTURES = path.join(__dirname, 'pictures');

/** The headers that the app sends; a browser asks for each one before it lets a request go. */
const ALLOWED_HEADERS = [
  'content-type',
  'access-control-allow-origin',
  'tenant-id',
  'device-type',
  'session-id',
  'app-version',
  'language',
  'correlation-id',
  'authorization',
];

export interface RunningServer {
  origin: string;
  close: () => Promise<void>;
}

interface ServerOptions {
  /** 0 takes any free port. */
  port?: number;
  /** A built browser app to serve from the same address. */
  app?: string;
}

/** Puts a back end on a port of this machine; nobody else on the network reaches it. */
export async function serve(
  backend: Backend,
  { port = 0, app }: ServerOptions = {},
): Promise<RunningServer> {
  const server = createServer((request, response) => {
    respond(backend, app, request, response).catch((error) => {
      console.error(error);
      response.destroy();
    });
  });
  const chats = new Set<Duplex>();
  server.on('upgrade', (request, socket) => {
    chats.add(socket);
    openChat(backend, request, socket);
  });
  await listen(server, port);
  const address = server.address() as AddressInfo;
  return {
    origin: `http://localhost:${address.port}`,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
        chats.forEach((socket) => socket.destroy());
      }),
  };
}

const listen = (server: Server, port: number) =>
  new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, 'localhost', resolve);
  });

/** The live support's hub, where phones stay connected. */
function openChat({ world, faults }: Backend, request: IncomingMessage, socket: Duplex) {
  const path = (request.url ?? '').slice(1);
  if (path !== CHAT_HUB || faults.take(path)) return socket.destroy();
  acceptWebSocket(request, socket, ({ send, close }) => {
    const line = { say: (answer: ChatAnswer) => send(JSON.stringify(answer)), hangUp: close };
    return (text) => world.chats.hear(text, line);
  });
}

async function respond(
  backend: Backend,
  app: string | undefined,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const origin = `http://${request.headers.host}`;
  const url = new URL(request.url ?? '/', origin);
  const requestPath = url.pathname.slice(1);

  response.setHeader('access-control-allow-origin', request.headers.origin ?? '*');
  // The records' time, which phones go by.
  response.setHeader('date', new Date(backend.world.clock.now()).toUTCString());
  if (request.method === 'OPTIONS') {
    response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
    response.setHeader('access-control-allow-headers', ALLOWED_HEADERS.join(', '));
    response.setHeader('access-control-max-age', '600');
    return response.writeHead(204).end();
  }

  if (requestPath.startsWith('pictures/')) {
    return sendFile(response, PICTURES, requestPath.slice('pictures/'.length));
  }
  const tile = requestPath.match(/^map\/(\d+)\/(\d+)\/(\d+)\.svg$/);
  if (tile) {
    const [, zoom, column, row] = tile.map(Number) as [number, number, number, number];
    return response
      .writeHead(200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' })
      .end(mapTile(zoom, column, row));
  }
  if (app && request.method === 'GET' && !isCall(requestPath)) {
    return sendFile(response, app, existsIn(app, requestPath) ? requestPath : 'index.html');
  }

  const answer = await backend.handle({
    method: request.method ?? 'GET',
    path: requestPath,
    query: url.search.slice(1),
    headers: Object.fromEntries(
      Object.entries(request.headers).map(([name, value]) => [name, String(value)]),
    ),
    body: await readBody(request),
    origin,
  });
  if (!answer) return breakOff(response);
  response.writeHead(answer.status, answer.headers).end(answer.body);
}

/**
 * Breaks the connection within the answer. Where no answer has begun, a browser sends the request again by itself, and
 * what has got lost happens after all, or twice.
 */
function breakOff(response: ServerResponse) {
  response.writeHead(200, { 'content-length': 1 }).flushHeaders();
  response.socket?.end();
}

const isCall = (requestPath: string) => /^(mv|pay|_test)\//.test(requestPath);

async function readBody(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return Buffer.concat(chunks).toString('utf8');
}

const TYPES: Record<string, string> = {
  '.html': 'text/html;charset=utf-8',
  '.js': 'text/javascript;charset=utf-8',
  '.css': 'text/css;charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

const within = (folder: string, name: string) => {
  const file = path.resolve(folder, decodeURIComponent(name));
  return file.startsWith(folder + path.sep) ? file : undefined;
};

function existsIn(folder: string, name: string): boolean {
  const file = within(folder, name);
  return file !== undefined && existsSync(file) && statSync(file).isFile();
}

function sendFile(response: ServerResponse, folder: string, name: string) {
  const file = within(folder, name);
  if (!file || !existsIn(folder, name)) return response.writeHead(404).end();
  response.writeHead(200, {
    'content-type': TYPES[path.extname(file)] ?? 'application/octet-stream',
    'cache-control': 'max-age=3600',
  });
  createReadStream(file).pipe(response);
}
