/*
 * Checks which calls reach the session recorder, and with what values, depending on the switch in
 * the query cache. Events read that switch a moment after they are called, so the tests let
 * pending work settle before they look at the record. Log lines are the exception and pass
 * whatever the switch says.
 */
import { recorded } from '#/platform/recorder';
import { appKeyFactory } from '#/services/query/appKeyFactory';
import { queryClient } from '#/services/query/queryClient';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import {
  fullstoryErrorLog,
  fullstoryEvent,
  fullstoryInfoLog,
  fullstoryPage,
  setUserForFullstory,
  switchRecording,
} from './fullstory';
import { prepareChannelInfoParamsForEvents } from './parameters/channel';

/**
 * Writes the cache alone. `switchRecording` would also start or stop the recorder and so add
 * entries to the record.
 */
const setSwitch = (value: unknown) =>
  queryClient.setQueryData(appKeyFactory.fullStoryEnabled, value);

const settings = (isFullStoryActive?: boolean) => ({ generalSettings: { isFullStoryActive } });

const sent = () =>
  recorded('sessionRecording').map(({ operation, values }) => [operation, ...values]);

/** Long enough for everything that waits for the switch. */
const settle = () => new Promise((resolve) => setTimeout(resolve));

// The text 'true' is among the cases because only the boolean counts as on.
it.each([[undefined], [false], ['true']])(
  'drops events for good while the switch is %p',
  async (value) => {
    setSwitch(value);
    fullstoryEvent('filter_icon_click');
    fullstoryPage('Home', 'Delivery');
    setUserForFullstory({ uid: '1' }, []);
    fullstoryInfoLog('line');
    fullstoryErrorLog('fault');
    await settle();
    // Turning the switch on afterwards shows that the events were dropped, not kept waiting for
    // it.
    setSwitch(true);
    await settle();
    expect(sent()).toEqual([
      ['log', 'Log', 'line'],
      ['log', 'Error', 'fault'],
    ]);
  },
);

it('records from the moment at which the operator wants it', async () => {
  setItemToStorage(StorageKeyEnum.SessionId, 'abc');
  expect(switchRecording(settings(true))).toBe(true);
  fullstoryEvent('onboarding_view');
  // Without this wait the event would find the switch already off again and be lost.
  await settle();
  expect(switchRecording(settings())).toBe(false);
  fullstoryEvent('dropped');
  await settle();
  expect(sent()).toEqual([
    ['start'],
    ['setUserVariables', { sessionId: 'abc' }],
    ['event', 'onboarding_view', {}],
    ['stop'],
  ]);
});

it('goes by the switch as the caller leaves it, and by the parameters as they were', async () => {
  const parameters = prepareChannelInfoParamsForEvents('Delivery', true, 'Split');
  // The strict comparison below tells a key that holds undefined from a missing one, so `item_id`
  // must be gone by the time it is recorded.
  fullstoryEvent('view_item', { ...parameters, item_id: undefined });
  fullstoryEvent('go_back_button_click', parameters);
  // The event above is still waiting here; it keeps its page because it was given a copy.
  delete parameters.page;
  // Set after both events and still in time for them, since they read the switch only once this
  // stretch of code has yielded.
  setSwitch(true);
  fullstoryPage('Home', 'Pickup', false);
  await settle();
  const channel = { page: 'Split', usage_type: 'Dorvel', login_status: 'Login' };
  expect(sent()).toStrictEqual([
    ['event', 'view_item', channel],
    ['event', 'go_back_button_click', channel],
    ['startPage', 'Home', { usage_type: 'Pikaro', login_status: 'Logout' }],
  ]);
});

it('describes the user', async () => {
  setSwitch(true);
  // Team 9 is not in the list, which holds only team 4, so the text for no answer is expected.
  // Fields the profile lacks are absent, except the birth date, which becomes an empty text.
  setUserForFullstory(
    { firstname: 'Deniz', lastname: 'Yılmaz', teamId: 9, gender: 1, isApproved: true },
    [{ teamId: 4, name: 'Moda' }],
  );
  await settle();
  expect(sent()).toStrictEqual([
    [
      'setUserVariables',
      {
        displayName: 'Deniz Yılmaz',
        user_first_name: 'Deniz',
        user_surname: 'Yılmaz',
        user_gender: 'Male',
        user_birthdate: '',
        user_team: 'Belirtmek istemiyorum',
        user_loyalty: 'nonLoyalty',
        user_email_verified: true,
      },
    ],
  ]);
});
