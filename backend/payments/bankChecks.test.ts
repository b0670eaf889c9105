import { JSDOM } from 'jsdom';

import type { BackendRequest } from '../core/http';
import { createBackend } from '../createBackend';

const ORIGIN = 'http://backend.test';
const payment = { userId: '1', amount: 12550 };

/** Shows the bank's page as a web view does, presses a button and gives the message that the app gets. */
async function press(backend: ReturnType<typeof createBackend>, base64: string, button: string) {
  let postMessage: (message: string) => void = () => undefined;
  const message = new Promise<string>((resolve) => {
    postMessage = resolve;
  });
  const { window } = new JSDOM(atob(base64), {
    runScripts: 'dangerously',
    beforeParse: (page) => {
      Object.assign(page, {
        ReactNativeWebView: { postMessage },
        fetch: (address: string, { method, headers }: Pick<BackendRequest, 'method' | 'headers'>) =>
          backend.handle({
            method,
            path: address.slice(ORIGIN.length + 1),
            headers,
            origin: ORIGIN,
          }),
      });
    },
  });
  expect(window.document.body.textContent).toContain(
    '125,50 TL tutarındaki ödemeyi onaylıyor musun?',
  );
  window.document.getElementById(button)?.click();
  return message;
}

test('a payment counts once, and only when its page was confirmed', async () => {
  const backend = createBackend();
  const { bankChecks } = backend.world;
  const refused = bankChecks.open(payment, ORIGIN);
  const confirmed = bankChecks.open(payment, ORIGIN);

  expect(await press(backend, refused.base64, 'refuse')).toBe('mv-3d-recieved');
  expect(await press(backend, confirmed.base64, 'confirm')).toBe('mv-3d-recieved');

  expect(bankChecks.take(refused.invoiceId, payment)).toBe('refused');
  expect(bankChecks.take(confirmed.invoiceId, { ...payment, amount: 99900 })).toBe('refused');
  expect(bankChecks.take(confirmed.invoiceId, { ...payment, userId: '2' })).toBe('refused');
  expect(bankChecks.take(confirmed.invoiceId, payment)).toBe('confirmed');
  expect(bankChecks.take(confirmed.invoiceId, payment)).toBe('used');
});
