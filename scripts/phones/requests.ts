/*
 * Answers the app's network calls from a back end in the same process. A request of either
 * platform becomes one call of the back end, and the answer returns to the app as three events
 * that carry the request's number.
 */
import { createBackend } from '../../backend/createBackend';
import { type Part, part } from './kitParts';
import type { Phone } from './startOnPhone';

interface SentRequest {
  method: string;
  url: string;
  data: { string?: string };
}

/** The phone's requests, which a back end of its own answers. */
export function requestsOf(phone: Phone): Part {
  const backend = createBackend();
  let sent = 0;

  async function send(id: number, headers: string[][], { method, url, data }: SentRequest) {
    const { origin, pathname, search } = new URL(url);
    // An address that ends in /a/b?c=1 gives the path a/b and the query c=1, both without their
    // leading sign.
    const answer = await backend.handle({
      method: method.toUpperCase(),
      path: pathname.slice(1),
      query: search.slice(1),
      headers: Object.fromEntries(headers.map(([name = '', value]) => [name.toLowerCase(), value])),
      body: data.string,
      origin,
    });
    // The app finds the request by its id. Completion comes last, as it closes the request; null
    // stands for no error.
    phone.tell('didReceiveNetworkResponse', [id, answer?.status, answer?.headers, url]);
    phone.tell('didReceiveNetworkData', [id, answer?.body]);
    phone.tell('didCompleteNetworkResponse', [id, null, false]);
  }

  const sendRequest = {
    android: (method: string, url: string, id: number, headers: string[][], data: object) =>
      void send(id, headers, { method, url, data }),
    // Android brings a number of its own. Here it is counted, and the app is told before the
    // request is sent, so that it knows the number when the events come.
    ios: (request: SentRequest & { headers: object }, onSent: (id: number) => void) => {
      sent += 1;
      onSent(sent);
      void send(sent, Object.entries(request.headers), request);
    },
  };
  return part({ sendRequest: sendRequest[phone.platform] });
}
