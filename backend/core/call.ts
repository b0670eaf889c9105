import type { Session } from '../accounts/sessions';
import type { World } from '../world';
import type { Fields } from './fields';
import type { Answer, Pagination } from './http';

/** Who may call: "anyone" needs no token, "guest" any living token, "user" the token of a signed-in user. */
export type Access = 'anyone' | 'guest' | 'user';

export interface CallContext<S = Session> {
  world: World;
  /** Who asks. Everything that belongs to somebody is looked up through this, never through the request. */
  session: S;
  /** The parts of the path that the pattern names with a colon. */
  params: Record<string, string>;
  query: Fields;
  body: Fields;
  /** Where the caller reaches this back end, for pages that call it back. */
  origin: string;
}

export interface Call {
  method: string;
  /** Segments of the path; ":name" takes any one segment. */
  pattern: string[];
  access: Access;
  answer: (context: CallContext<Session | undefined>) => unknown;
}

type SessionOf<A extends Access> = A extends 'anyone'
  ? Session | undefined
  : A extends 'user'
    ? Extract<Session, { kind: 'user' }>
    : Session;

/**
 * Declares one call. The handler returns the answer's `data`; `page` and `answer` wrap the richer
 * answers, and `refuse` ends the call with a failure.
 */
export function call<A extends Access>(
  method: 'GET' | 'POST' | 'PUT' | 'DELETE',
  path: string,
  access: A,
  handler: (context: CallContext<SessionOf<A>>) => unknown,
): Call {
  return {
    method,
    pattern: path.split('/'),
    access,
    // The router lets a call through only with the session that its access asks for.
    answer: handler as Call['answer'],
  };
}

/** An answer that carries more than `data`. */
export class FullAnswer {
  constructor(readonly body: Answer) {}
}

export const answer = (body: Answer) => new FullAnswer(body);

/** One page of a list, with the block that tells the app whether to ask for another. */
export function page<T>(items: readonly T[], query: Fields, defaultSize = 10): FullAnswer {
  const pageSize = Math.max(1, query.number('pageSize') ?? defaultSize);
  const pageNo = Math.max(1, query.number('pageNo') ?? 1);
  const pagination: Pagination = {
    pageNo,
    pageSize,
    totalPageCount: Math.ceil(items.length / pageSize),
  };
  return answer({ data: items.slice((pageNo - 1) * pageSize, pageNo * pageSize), pagination });
}

/** A call that ends with a failure: the status, and the code under which the app finds its text. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: Answer,
  ) {
    super(typeof body.message === 'string' ? body.message : `status ${status}`);
  }
}

export function refuse(status: number, body: string | Answer = {}): never {
  throw new Refusal(status, typeof body === 'string' ? { message: body } : body);
}
