import { forgetRecorded, recorded } from '#/platform/recorder';
import { appKeyFactory } from '#/services/query/appKeyFactory';
import { queryClient } from '#/services/query/queryClient';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';

import type { WalletRoutes } from '../../routes';

const reported = () =>
  recorded('sessionRecording', 'event')
    .map(({ values }) => values)
    .filter(([name]) => String(name).startsWith('w_'));

const open = async (parameters: WalletRoutes['WalletResult']) => {
  queryClient.setQueryData(appKeyFactory.fullStoryEnabled, true);
  forgetRecorded();
  await openScreen('WalletResult', parameters, { user: '1' });
};

it('reports a failure before it does what its button says', async () => {
  const onButtonPress = jest.fn();
  await open({ type: 'error', resultText: 'Yetersiz', buttonText: 'Tekrar', onButtonPress });
  await press('Tekrar');
  expect(onButtonPress).toHaveBeenCalledTimes(1);
  expect(reported().map(([name]) => name)).toEqual([
    'w_error_page_view',
    'w_error_page_button_click',
  ]);
});

it.each([
  [0, { amount_selection: true, selected_amount: 150, determined_amount: 0 }],
  [undefined, { amount_selection: false, selected_amount: 0, determined_amount: 150 }],
])('reports a top-up with the preset %p', async (selectedAmountIndex, fields) => {
  await open({ type: 'success', isTopUpSuccess: true, amount: '150', selectedAmountIndex });
  expect(reported()).toEqual([
    ['w_money_added', { money_amount: 150, type: 'CreditCard' }],
    ['w_money_added_wcard', expect.objectContaining(fields)],
  ]);
});
