import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { TextInput, View } from 'react-native';

import { BankPage } from './HtmlPage';
import type { MasterpassManager, MasterpassViewProps } from './masterpass.types';
import { record } from './recorder';

let address = '';

/** In the browser the SDK is played here, against the local back end's card network. */
export function mpInit(terminalGroupId: string, merchantId: string, serviceUrl: string): void {
  address = serviceUrl;
  record('masterpass', 'init', terminalGroupId, merchantId, serviceUrl);
}

export const masterpassManager = (): MasterpassManager | undefined => (address ? sdk : undefined);

/** What the views can do, by their handles. */
const fields = new Map<number, () => string>();
const pages = new Map<number, (html: string) => Promise<void>>();
let lastHandle = 0;
const nextHandle = () => ++lastHandle;

const sdk: MasterpassManager = {
  getCards: async (token, msisdn) => JSON.stringify(await ask('cards', { token, msisdn })),
  deleteCard: (token, msisdn, alias) => ask('delete-card', { token, msisdn, alias }),
  linkAccountToMerchant: (token, msisdn) => ask('link', { token, msisdn }),
  updateUser: async (token, msisdn) => {
    await ask('link', { token, msisdn });
    return '0000';
  },
  verify: async (token, codeField) => {
    const code = fields.get(codeField ?? 0)?.();
    await ask('verify', { token, code });
    return JSON.stringify({ token: 'verified' });
  },
  resendMasterpassOtp: (token) => ask('resend', { token }),
  payWithSavedMPCard: async (paymentToken, msisdn, alias, amount, _productNames, orderNo) => {
    const responseCode = await ask('pay', { paymentToken, msisdn, alias, amount, orderNo });
    return JSON.stringify({ responseCode, token: 'paid' });
  },
  start3DValidation: async (paymentToken, page, returnUrl) => {
    const { base64, invoiceId } = await ask('3d-page', { paymentToken });
    await pages.get(page ?? 0)?.(atob(base64));
    await post(returnUrl, { paymentToken, invoiceId });
  },
};

const ask = (operation: string, body: object) => post(address + operation, body);

async function post(url: string, body: object) {
  const answer = await fetch(url, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  const { data, message, error } = await answer.json();
  if (!answer.ok || error) {
    // What has failed inside says no code.
    const code = error?.code ?? (answer.status < 500 ? message : undefined);
    throw Object.assign(new Error(error?.message ?? message), { code });
  }
  return data;
}

export function MPTextField({ ref, ...props }: MasterpassViewProps & { placeholder: string }) {
  const text = useRef('');
  const handle = useHandle(fields, () => text.current);
  useImperativeHandle(ref, () => ({ handle: () => handle }), [handle]);
  return (
    <TextInput
      {...props}
      aria-label={props.placeholder}
      keyboardType="number-pad"
      onChangeText={(typed) => (text.current = typed)}
    />
  );
}

export function MPWebView({ ref, style }: MasterpassViewProps) {
  const [page, setPage] = useState<{ html: string; onDone: () => void; onGone: () => void }>();
  const handle = useHandle(
    pages,
    (html: string) =>
      new Promise<void>((onDone, fail) =>
        setPage({ html, onDone, onGone: () => fail({ code: 'PAGE_CLOSED' }) }),
      ),
  );
  useEffect(() => () => page?.onGone(), [page]);
  useImperativeHandle(ref, () => ({ handle: () => handle }), [handle]);
  return <View style={style}>{page && <BankPage html={page.html} onMessage={page.onDone} />}</View>;
}

/** Registers what a view can do, for as long as it is there. */
function useHandle<Ability>(abilities: Map<number, Ability>, ability: Ability): number {
  const [handle] = useState(nextHandle);
  useEffect(() => {
    abilities.set(handle, ability);
    return () => void abilities.delete(handle);
  });
  return handle;
}
