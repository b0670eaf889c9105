import { act, screen, waitFor } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import type { Fault } from '#backend/core/faults';
import { giveInstruction } from '#test/books';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const INSTRUCTION = 'pay/api/v1/automatic-topup/list';

it('keeps people from leaving money behind, also while their profile is not to be had', async () => {
  await openScreen(
    'DeleteAccount',
    {},
    {
      user: '1',
      prepare: ({ faults }) => faults.add({ path: 'mv/user/api/v1/users', status: 500 }),
    },
  );
  await press('Devam Et');
  expect(await screen.findByText(/önce cüzdan bakiyeni sıfırlaman gerekiyor/)).toBeTruthy();
});

describe('an instruction that would fill the wallet again', () => {
  const NAMED = /^Otomatik yükleme talimatın açık/;

  /** People want to go on, and the app looks whether there is one. */
  async function goOn(fault: Partial<Fault>) {
    const { faults, sent, world } = await openScreen('Settings', undefined, { user: '1' });
    giveInstruction(world);
    await goTo('DeleteAccount');
    await settled();
    const letGo = faults.hold(INSTRUCTION, fault);
    await press('Devam Et');
    await waitFor(() => expect(sent.some(({ url }) => url === INSTRUCTION)).toBe(true));
    return letGo;
  }

  it.each([
    ['is slow', {}],
    ['gets lost at first', { loseAnswer: true }],
  ])('is named, and people are led to it, also when the answer %s', async (_, fault) => {
    const letGo = await goOn(fault);
    letGo();
    await screen.findByText(NAMED);
    await press('Otomatik Talimat');
    await screen.findByText('50,00 TL altında 200,00 TL yükle');
  });

  it('is not named to whoever has gone back by then', async () => {
    const letGo = await goOn({});
    act(() => navigationRef.goBack());
    letGo();
    await settled();
    expect(screen.queryByText(NAMED)).toBeNull();
  });
});
