import type { Backend } from '../backend/createBackend';

/**
 * Sends one request with a user's token, or a guest's, and gives the status with the answer's parts. For tests
 * of the back end alone; the app's own go through `connect.ts`.
 */
export async function askBackend(
  { world, handle }: Backend,
  userId: string | undefined,
  method: string,
  address: string,
  body: object = {},
) {
  const { sessions } = world;
  const token = userId ? sessions.openUser(userId, 'phone').token : sessions.openGuest('phone');
  const [path = '', query] = address.split('?');
  const answer = await handle({
    method,
    path,
    query,
    headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
    body: JSON.stringify(body),
    origin: 'http://backend.test',
  });
  return { status: answer?.status, ...JSON.parse(answer?.body ?? '{}') };
}
