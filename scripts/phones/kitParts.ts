import { requestsOf } from './requests';
import type { Phone } from './startOnPhone';

export type Part = Record<string, unknown>;

/** A native part that has the given members, and otherwise does nothing whatever it is asked. */
export const part = (members: Part = {}): Part =>
  new Proxy(members, {
    get: (_, name) =>
      // A part that could be awaited would never be there.
      name in members || typeof name === 'symbol' || name === 'then'
        ? Reflect.get(members, name)
        : function () {},
  });

/** Native parts that the app needs for its start and finds in every build, by the names that libraries ask for. */
export function kitParts(phone: Phone): Record<string, Part> {
  const constants = (values: object) => part({ getConstants: () => values });
  const plain = (...names: string[]) => Object.fromEntries(names.map((name) => [name, part()]));
  const window = { width: 390, height: 844, scale: 3, fontScale: 1 };
  const insets = { top: 47, right: 0, bottom: 34, left: 0 };
  return {
    ...plain('AccessibilityInfo', 'AccessibilityManager', 'Appearance', 'FrameRateLogger'),
    ...plain('ImageLoader', 'IntentAndroid', 'KeyboardObserver', 'LinkingManager', 'ModalManager'),
    ...plain('NativeAnimatedModule', 'NativeAnimatedTurboModule', 'NativeDOMCxx', 'SoundManager'),
    // Libraries that need no account.
    ...plain('OtpVerify', 'ReanimatedModule', 'RNGestureHandlerModule', 'RNSModule'),
    ...plain(
      'NitroModules',
      'WorkletsModule',
      'RNCWebViewModule',
      'RNSVGSvgViewModule',
      'RNSVGRenderableModule',
    ),
    RNCNetInfo: part({
      getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }),
    }),
    RNCSafeAreaContext: constants({
      initialWindowMetrics: { insets, frame: { x: 0, y: 0, width: 390, height: 844 } },
    }),

    AppState: constants({ initialAppState: 'active' }),
    DeviceInfo: constants({ Dimensions: { window, screen: window } }),
    ExceptionsManager: part({
      reportException: ({ isFatal, message }: { isFatal: boolean; message: string }) =>
        isFatal && phone.fail(new Error(message)),
    }),
    I18nManager: constants({ isRTL: false }),
    NativeMicrotasksCxx: part({ queueMicrotask }),
    NativeIdleCallbacksCxx: part({ requestIdleCallback: setTimeout }),
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
    Networking: requestsOf(phone),
    PlatformConstants: constants({
      isTesting: false,
      osVersion: '26.0',
      interfaceIdiom: 'phone',
      Version: 36,
      uiMode: 'normal',
    }),
    SourceCode: constants({ scriptURL: 'file:///main.jsbundle' }),
    StatusBarManager: constants({ HEIGHT: 47 }),
  };
}
