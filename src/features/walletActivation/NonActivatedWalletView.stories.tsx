import type { Meta, StoryObj } from '@storybook/react-native';

import { withBottomSheet } from '#/devtools/storyWrappers';
import { authKeyFactory } from '#/features/auth/data/authKeyFactory';
import { queryClient } from '#/services/query/queryClient';

import { NonActivatedWalletView } from './NonActivatedWalletView';
import { WalletFrame } from './WalletFrame';

const withProfile = (oldWallet: boolean) => () => {
  queryClient.setQueryData(authKeyFactory.getProfile(), { data: { isWallet: false, oldWallet } });
  return {};
};

const meta = {
  title: 'Wallet Activation',
  component: NonActivatedWalletView,
  decorators: [withBottomSheet],
  loaders: [withProfile(false)],
  render: (args) => (
    <WalletFrame>
      <NonActivatedWalletView {...args} />
    </WalletFrame>
  ),
} satisfies Meta<typeof NonActivatedWalletView>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const PlainNames: Story = { args: { isTextStatus: true } };

export const RenewedTerms: Story = { loaders: [withProfile(true)] };
