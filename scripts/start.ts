// Starts the local back end and the app, and says where to open it: `npm start`.
// PORT and BACKEND_PORT choose other ports; where one is taken, the next free one is used.
import { type ChildProcess, spawn } from 'node:child_process';
import { createServer } from 'node:net';
import path from 'node:path';

import { developmentSettings } from './settings';

const bin = (name: string) => path.join(__dirname, '../node_modules/.bin', name);
const children: ChildProcess[] = [];

/** What the tools say until the app is ready. It helps nobody, unless something goes wrong. */
let held: string[] | undefined = [];

const hear = (text: Buffer) => void (held ? held.push(String(text)) : process.stdout.write(text));

function tellAll() {
  process.stdout.write(held?.join('') ?? '');
  held = undefined;
}

function run(command: string, args: string[], env: Record<string, string | undefined>) {
  // A group of its own, so that everything a child has started ends with it.
  const child = spawn(bin(command), args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: true,
  });
  child.stdout.on('data', hear);
  child.stderr.on('data', hear);
  child.on('exit', (code) => {
    if (code) tellAll();
    stop(code ?? 1);
  });
  children.push(child);
}

function stop(code: number) {
  for (const child of children.splice(0)) {
    try {
      if (child.pid) process.kill(-child.pid, 'SIGTERM');
    } catch {
      // It has ended already.
    }
  }
  process.exitCode = code;
}

/** `promised` is somebody's already, though nobody listens on it yet. */
async function freePort(wanted: number, promised?: number): Promise<number> {
  for (let port = wanted; port < wanted + 50; port += 1) {
    if (port !== promised && (await isFree(port))) return port;
    console.log(`Port ${port} is in use, trying ${port + 1}.`);
  }
  throw new Error(`No free port from ${wanted} on.`);
}

// One after the other: "::" takes the first address too.
const isFree = async (port: number) =>
  (await canListen(port, '127.0.0.1')) && (await canListen(port, '::'));

const canListen = (port: number, host: string) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    // A machine without this kind of address has nothing that could take the port there.
    probe.once('error', ({ code }: NodeJS.ErrnoException) => resolve(code !== 'EADDRINUSE'));
    probe.listen(port, host, () => probe.close(() => resolve(true)));
  });

async function waitFor(url: string): Promise<string | undefined> {
  while (children.length > 0) {
    try {
      const response = await fetch(url);
      if (response.ok) return response.text();
      tellAll();
    } catch {
      // Not up yet.
    }
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
  return undefined;
}

/** Asks for the page's code once, so that it is built when somebody opens the page. */
async function warmUp(address: string) {
  const html = await waitFor(address);
  const script = html?.match(/<script src="([^"]+)"/)?.[1];
  if (script) await waitFor(new URL(script.replaceAll('&amp;', '&'), address).href);
}

/** npm ends its shell when it is told to end, and the shell tells nobody. */
function stopWithParent() {
  const parent = process.ppid;
  const check = () => process.ppid !== parent && stop(0);
  setInterval(check, 500).unref();
}

async function main() {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
    process.on(signal, () => (children.length > 0 ? stop(0) : process.exit(0)));
  }
  stopWithParent();

  const backendPort = await freePort(Number(process.env.BACKEND_PORT ?? 4100));
  const port = await freePort(Number(process.env.PORT ?? 8081), backendPort);
  const address = `http://localhost:${port}`;
  const backend = `http://localhost:${backendPort}`;

  console.log('Building the app …');
  run('tsx', ['backend/main.ts'], { PORT: String(backendPort) });
  run('expo', ['start', '--port', String(port)], developmentSettings(backend));

  await warmUp(address);
  if (children.length === 0) return;
  held = undefined;
  console.log(`
  ${address}

  Escape is the phone's back key, F2 shakes it. Ctrl-C ends the app and its back end.
`);
}

main().catch((error) => {
  console.error(error instanceof Error ? error.message : error);
  stop(1);
});
