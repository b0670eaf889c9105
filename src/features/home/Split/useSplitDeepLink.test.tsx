import { act, screen } from '@testing-library/react';

import { navigateByDeeplink } from '#/app/navigation/navigateByDeeplink';
import { ChatBot } from '#/features/support/ChatBot';
import { openScreen } from '#test/openScreen';
import { settled } from '#test/render';

const CONFIRM = 'mv/user/api/v1/users/confirm-email';
const start = (user?: string) => openScreen('Split', undefined, { user, channel: 'Split' });

async function follow(path: string, isLoggedIn = true) {
  await act(() => navigateByDeeplink({ deeplinkUrl: `morvanta://${path}`, isLoggedIn }));
  await settled();
}

it('answers each opening of a link that confirms an e-mail address with its own result', async () => {
  const { sent, faults } = await start('1');
  const calls = () => sent.filter(({ url }) => url.startsWith(CONFIRM)).length;
  const answer = (body: object) => faults.add({ path: CONFIRM, status: 200, body });

  // The link is taken up only once: a lost answer must not cost people the way back to their mail.
  faults.add({ path: CONFIRM, hangUp: true });
  answer({ data: { isSuccess: true, isExpired: false } });
  await follow('email-verification?verifiedKey=first');
  expect(screen.getByText('Ayarlara Git')).toBeTruthy();

  answer({ data: { isSuccess: false, isExpired: true } });
  await follow('email-verification?verifiedKey=second');
  expect(screen.getByText(/^48 saat içerisinde/)).toBeTruthy();

  faults.add({ path: CONFIRM, status: 500, times: 2 });
  await follow('email-verification?verifiedKey=second');
  expect(screen.getByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();
  expect(calls()).toBe(5);

  await follow('email-verification');
  expect(calls()).toBe(5);
});

test.each([
  ['true', 1],
  ['0', 0],
  ['evet', 0],
])('a link opens live support when it says so: %s', async (value, times) => {
  const show = jest.spyOn(ChatBot, 'show').mockImplementation();
  await start('1');
  await follow(`help-center?isHelpCenter=${value}`);
  expect(show).toHaveBeenCalledTimes(times);
  show.mockRestore();
});

it('asks nothing for a guest', async () => {
  const { sent } = await start();
  await follow('email-verification?verifiedKey=first', false);
  expect(sent.some(({ url }) => url.startsWith(CONFIRM))).toBe(false);
});
