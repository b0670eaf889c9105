/*
 * Runs the phones' engagement code and the real library on top of a mocked native module. That
 * module has to be in place before the code is loaded, because the library is required at that
 * moment.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';

import type * as Engagement from './engagement';

const visitCartPage = jest.fn();
const native = { init: jest.fn(), visitCartPage, putErrorLog: jest.fn() };
Object.assign(NativeModules, { RNInsider: native });

// Tests get the browser's stand-in unless they name the phones' file.
const { reportCartPageVisit, startEngagement } =
  jest.requireActual<typeof Engagement>('./engagement.ts');

// Failures inside a report are swallowed and would not fail a test by themselves, so each test
// also checks that no error was logged.
afterEach(() => expect(native.putErrorLog).not.toHaveBeenCalled());

it('reports a callback once after a second start, to whoever started it last', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  startEngagement({ partnerName: 'p', appGroup: 'g', onCallback: first });
  startEngagement({ partnerName: 'p', appGroup: 'g', onCallback: second });
  const payload = { data: { insidermorvanta: 'morvanta://orders' } };
  DeviceEventEmitter.emit('TEMP_STORE_CUSTOM_ACTION', payload);
  expect(first).not.toHaveBeenCalled();
  // One call in all: the listener of the first start passes the event to the newest callback, and
  // that of the second start does nothing.
  expect(second.mock.calls).toEqual([[4, payload]]);
});

it('tells every product of the basket', () => {
  reportCartPageVisit(['a', 'b'].map((id) => ({ id, attributes: { store_id: 's' } })));
  // Both products travel in one visit. Values that createProduct fills in may be there as well,
  // but the lists must have the same length.
  expect(visitCartPage.mock.calls).toMatchObject([
    [
      [
        { productMustMap: { product_id: 'a' }, productOptMap: { store_id: 's' } },
        { productMustMap: { product_id: 'b' }, productOptMap: { store_id: 's' } },
      ],
    ],
  ]);
});
