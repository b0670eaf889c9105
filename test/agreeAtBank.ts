import { act, waitFor } from '@testing-library/react';

import type { Backend } from '../backend/createBackend';

/** Does what the bank's page does when its button is pressed. Returns the page, for what people read there. */
export async function agreeAtBank({ world }: Pick<Backend, 'world'>): Promise<string> {
  const frame = await waitFor(() => {
    const found = document.querySelector('iframe');
    if (!found) throw new Error('No page yet');
    return found;
  });
  const [, invoiceId = ''] = /confirm\/([^/]+)/.exec(frame.srcdoc) ?? [];
  world.bankChecks.confirm(invoiceId);
  act(() => {
    const source = frame.contentWindow;
    window.dispatchEvent(new MessageEvent('message', { data: 'mv-3d-recieved', source }));
  });
  return frame.srcdoc;
}
