import type { Meta, StoryObj } from '@storybook/react-native';

import { withBottomSheet } from '#/devtools/storyWrappers';
import { translate } from '#/i18n/translate';

import { WalletAnnouncement } from './WalletAnnouncement';

const meta = {
  title: 'Wallet Announcement',
  component: WalletAnnouncement,
  decorators: [withBottomSheet],
  args: { type: 'info', message: translate('wallet.addCard.announcement') },
} satisfies Meta<typeof WalletAnnouncement>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Information: Story = {};

export const LongInformation: Story = { args: { message: translate('common.paymentErrorInfo') } };

export const Fault: Story = {
  args: { type: 'error', message: translate('BE.unExpectedError') },
};
