import { fireEvent, screen } from '@testing-library/react';

import { ChatBot } from '#/features/support/ChatBot';
import { renderWithApp } from '#test/render';

import { WalletAnnouncement } from './WalletAnnouncement';

it.each([
  ['error', 1],
  ['info', 0],
] as const)('a notice of the kind "%s" opens %i windows of live support', (type, windows) => {
  const show = jest.spyOn(ChatBot, 'show').mockReturnValue(undefined);
  renderWithApp(<WalletAnnouncement type={type} message="Ödeme alınamadı." />);
  fireEvent.click(screen.getByText(/^Ödeme alınamadı/));
  expect(show).toHaveBeenCalledTimes(windows);
  show.mockRestore();
});
