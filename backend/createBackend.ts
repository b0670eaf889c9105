/*
 * Takes a request through a small back end held in memory, from the route to the JSON text. A
 * request first picks up a pending fault for its path, which can delay it, cut it off or replace
 * its answer. Then a switch or the matching call does the work; a refusal becomes its own status
 * and any other error a 500. A fault may still spoil the finished response. The world and the
 * fault list belong to the backend object, so its requests share them.
 */
import type { Session } from './accounts/sessions';
import { calls } from './calls';
import { type Access, type Call, FullAnswer, Refusal } from './core/call';
import { type Fault, Faults } from './core/faults';
import { Fields } from './core/fields';
import type { Answer, BackendRequest, BackendResponse } from './core/http';
import { writeAnswer } from './core/writeAnswer';
import { SWITCH_PREFIX, turnSwitch } from './switches';
import { createWorld, type World, type WorldOptions } from './world';

export interface Backend {
  world: World;
  faults: Faults;
  /** Answers one request. A broken connection, as a fault may order it, gives no answer at all. */
  handle: (request: BackendRequest) => Promise<BackendResponse | undefined>;
}

/** The operator's back end in small: it keeps its world in memory and answers as the real one would. */
export function createBackend(options: WorldOptions = {}): Backend {
  const backend: Backend = {
    world: createWorld(options),
    faults: new Faults(),
    handle: (request) => handle(backend, request),
  };
  return backend;
}

async function handle(backend: Backend, request: BackendRequest) {
  // Switches skip the faults, so a fault on a short path neither blocks them nor is used up by
  // them.
  const isSwitch = request.path.startsWith(SWITCH_PREFIX);
  const fault = isSwitch ? undefined : backend.faults.take(request.path);
  await pause(fault?.delay);
  await fault?.hold;
  if (fault?.hangUp) return undefined;
  if (fault?.doneLater !== undefined) {
    // Not awaited: the caller loses its connection now, while the work follows later and its
    // response goes nowhere.
    void pause(fault.doneLater).then(() => serve(backend, request, isSwitch));
    return undefined;
  }
  // A status without a text answers here, before any work and without the answer delay. With a
  // text it goes on, so that spoil can put the text in place of the body; serve is skipped then
  // too.
  if (fault?.status && fault.text === undefined) {
    return respond(request, fault.status, fault.body ?? {});
  }

  const response = fault?.status
    ? respond(request, fault.status, {})
    : await serve(backend, request, isSwitch);
  await pause(fault?.answerDelay);
  return fault ? spoil(response, fault) : response;
}

/** What the app gets where something on the way, or the service itself, has damaged the answer. */
function spoil(response: BackendResponse, { loseAnswer, text, nullEntries }: Fault) {
  if (loseAnswer) return undefined;
  // Compared with undefined, because an empty text is a valid order as well.
  if (text !== undefined)
    return { ...response, headers: { 'content-type': 'text/html' }, body: text };
  return nullEntries ? { ...response, body: withNullEntries(response.body) } : response;
}

/**
 * The reviver works from the inside out, so nested lists get their null too: [[1]] becomes
 * [null,[null,1]].
 */
const withNullEntries = (body: string) =>
  JSON.stringify(
    JSON.parse(body, (_name, value) => (Array.isArray(value) ? [null, ...value] : value)),
  );

const pause = async (milliseconds = 0) => {
  if (milliseconds > 0) await new Promise((resolve) => setTimeout(resolve, milliseconds));
};

async function serve(backend: Backend, request: BackendRequest, isSwitch: boolean) {
  try {
    // The body is parsed inside the try, so bad JSON ends as a 400 and not as a rejected promise.
    const answer = isSwitch
      ? { data: turnSwitch(backend, request.path, bodyOf(request)) }
      : await answerOf(backend.world, request);
    return respond(request, 200, answer);
  } catch (error) {
    if (error instanceof Refusal) return respond(request, error.status, error.body);
    // A fault of this back end's own. Its developer must see it; the app sees what a server shows.
    console.error(`${request.method} ${request.path}`, error);
    return respond(request, 500, { message: 'Error' });
  }
}

async function answerOf(world: World, request: BackendRequest): Promise<Answer> {
  // Split before decoding, so an encoded slash stays within its segment: "a%2Fb" is one segment,
  // "a/b".
  const segments = request.path.split('/').map(decodeURIComponent);
  // The first match wins, so a fixed path must stand before a ":name" pattern that fits it too.
  const found = calls.find((one) => one.method === request.method && matches(one, segments));
  if (!found) throw new Refusal(404, { message: 'NotFound' });

  if (
    request.method !== 'GET' &&
    !/^application\/json\b/.test(request.headers['content-type'] ?? '')
  ) {
    throw new Refusal(415, { message: 'UnsupportedMediaType' });
  }
  const session = sessionOf(world, request);
  if (!mayCall(found.access, session)) throw new Refusal(401, { message: 'Unauthorized' });

  world.orders.catchUp();
  const result = await found.answer({
    world,
    session,
    params: paramsOf(found, segments),
    query: new Fields(Object.fromEntries(new URLSearchParams(request.query))),
    body: bodyOf(request),
    origin: request.origin,
  });
  return result instanceof FullAnswer ? result.body : { data: result ?? null };
}

/**
 * Without the comparison of lengths, the pattern "a/b" would also take "a/b/c".
 */
const matches = ({ pattern }: Call, segments: string[]) =>
  pattern.length === segments.length &&
  pattern.every((part, index) => part.startsWith(':') || part === segments[index]);

/**
 * The pattern "orders/:id" with the segments "orders" and "7" gives { id: '7' }.
 */
const paramsOf = ({ pattern }: Call, segments: string[]) =>
  Object.fromEntries(
    pattern.flatMap((part, index) =>
      part.startsWith(':') ? [[part.slice(1), segments[index] ?? '']] : [],
    ),
  );

function sessionOf(world: World, request: BackendRequest): Session | undefined {
  const token = request.headers.authorization?.replace(/^Bearer /, '');
  return token ? world.sessions.find(token) : undefined;
}

const mayCall = (access: Access, session: Session | undefined) =>
  access === 'anyone' || (access === 'guest' ? session !== undefined : session?.kind === 'user');

function bodyOf(request: BackendRequest): Fields {
  // A request without a body reads as one without fields, so calls that need none don't have to
  // send JSON.
  if (!request.body) return new Fields({});
  try {
    return new Fields(JSON.parse(request.body));
  } catch {
    throw new Refusal(400, { message: 'BodyIsNotJson' });
  }
}

/** Pictures are kept as "picture:name" and get the address at which this caller reaches them. */
function respond(request: BackendRequest, status: number, body: Answer): BackendResponse {
  // The address is put into the finished text, so it reaches pictures at any depth and leaves the
  // world's records as they are.
  return {
    status,
    headers: { 'content-type': 'application/json;charset=utf-8' },
    body: writeAnswer(body).replaceAll('"picture:', `"${request.origin}/pictures/`),
  };
}
