import { act } from '@testing-library/react';

import { forgetRecorded, recorded } from '#/platform/recorder';
import { navigationRef } from '#/services/navigation/navigationRef';
import { appKeyFactory } from '#/services/query/appKeyFactory';
import { queryClient } from '#/services/query/queryClient';
import { goTo } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { settled } from '#test/render';

const openFirst = async () => {
  queryClient.setQueryData(appKeyFactory.fullStoryEnabled, true);
  forgetRecorded();
  return openScreen('WalletTransactionFees', undefined, { user: '1' });
};
const reported = (event: string) =>
  recorded('sessionRecording', 'event')
    .filter(({ values: [name] }) => name === event)
    .map(({ values }) => values[1]);

it.each([
  ['WalletMainTab', 'w_homepage_view'],
  ['WalletAccount', 'w_profile_page_view'],
  ['WalletActivities', 'w_activity_filter_applied'],
  ['WalletNotification', 'w_notifications_page_view'],
  ['WalletVeskoMoney', 'w_veskomoney_page_view'],
  ['WalletVeskoMoneyActivities', 'w_activity_filter_applied'],
  ['WalletQrCode', 'qr_generated'],
] as const)('%s is reported once each time it opens', async (page, event) => {
  const backend = await openFirst();
  for (const times of [1, 2]) {
    await goTo(page);
    await settled();
    expect(reported(event)).toHaveLength(times);
    await act(async () => navigationRef.goBack());
    await settled();
    // What was kept of the first time is out of date.
    await turn(backend, 'transaction', { userId: '1', amount: 150, title: 'Kiraz' });
    await turn(backend, 'message', { userId: '1', title: 'Merhaba' });
  }
});

it('the next step towards a verified wallet is reported although it takes the place of the last', async () => {
  await openFirst();
  await goTo('WalletVerificationSteps', { kycStatus: 10 });
  await goTo('WalletVerificationSteps', { kycStatus: 20 });
  expect(reported('w_verification_steps_page_view')).toMatchObject([
    { verifiedStep: 1 },
    { verifiedStep: 2 },
  ]);
});
