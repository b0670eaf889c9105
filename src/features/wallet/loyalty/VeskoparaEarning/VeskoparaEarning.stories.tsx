/*
 * Shows the loyalty message in every toast look, one below the other, with the benefit row at the
 * end, inside the bottom sheet wrapper.
 */
import type { Meta, StoryObj } from '@storybook/react-native';

import { withBottomSheet } from '#/devtools/storyWrappers';
import { CustomText } from '#/ui/Text/Text';
import { type ToastType, toastLooks } from '#/ui/Toast/toastLooks';

import { VeskoparaEarningToast } from './VeskoparaEarningToast';
import { WalletVeskopayBenefit } from './WalletVeskopayBenefit';

/**
 * Object.keys gives plain strings, hence the cast. A look added to toastLooks appears here by
 * itself.
 */
const types = Object.keys(toastLooks) as ToastType[];

const meta = {
  title: 'Veskopara Earning',
  component: VeskoparaEarningToast,
  decorators: [withBottomSheet],
  args: { icon: 'confetti' },
  // type comes after the spread args, so each row keeps its own look whatever the args hold.
  render: (args) => (
    <>
      {types.map((type) => (
        <VeskoparaEarningToast key={type} {...args} type={type}>
          Bu siparişinden <CustomText weight="bold">12,50 Vesko Para</CustomText> kazandın, afiyet
          olsun!
        </VeskoparaEarningToast>
      ))}
      <WalletVeskopayBenefit onPress={() => undefined} />
    </>
  ),
} satisfies Meta<typeof VeskoparaEarningToast>;

export default meta;

export const All: StoryObj<typeof meta> = {};
