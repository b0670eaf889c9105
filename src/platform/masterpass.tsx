import { useImperativeHandle, useRef } from 'react';
import {
  findNodeHandle,
  type HostComponent,
  NativeModules,
  requireNativeComponent,
  type View,
  type ViewProps,
} from 'react-native';

import { attempt } from './attempt';
import type { MasterpassManager, MasterpassViewProps } from './masterpass.types';

/**
 * The card network's wallet service. Its SDK is a closed native component: the phone projects register it
 * as "MasterpassManager", with two views. A build without it goes on without that wallet.
 */
const sdk = NativeModules.MasterpassManager as
  | (MasterpassManager & {
      mpInit: (terminalGroupId: string, merchantId: string, serviceUrl: string) => void;
    })
  | undefined;

export const mpInit = (terminalGroupId: string, merchantId: string, serviceUrl: string): void =>
  sdk?.mpInit(terminalGroupId, merchantId, serviceUrl);

export const masterpassManager = (): MasterpassManager | undefined => sdk;

const view = (name: string) =>
  sdk && attempt(() => requireNativeComponent<ViewProps & { placeholder?: string }>(name));

const CodeField = view('MPTextInput');
const BankView = view('MPWebView');

/** Where people type the network's code. The app never reads it. */
export const MPTextField = (props: MasterpassViewProps & { placeholder: string }) => (
  <NativeView component={CodeField} {...props} />
);

/** Where the network shows the bank's page. */
export const MPWebView = (props: MasterpassViewProps) => (
  <NativeView component={BankView} {...props} />
);

interface NativeViewProps extends MasterpassViewProps {
  component?: HostComponent<ViewProps & { placeholder?: string }>;
  placeholder?: string;
}

function NativeView({ component: Component, ref, ...props }: NativeViewProps) {
  const native = useRef<View>(null);
  useImperativeHandle(ref, () => ({ handle: () => findNodeHandle(native.current) }), []);
  return Component ? <Component ref={native} {...props} /> : null;
}
