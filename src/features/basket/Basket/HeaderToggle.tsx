import { useState } from 'react';
import { View } from 'react-native';

import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { getItemToArray, setItemToArray } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { ChannelToggle } from '#/ui/ToggleSwitch/ChannelToggle';
import { Tooltip } from '#/ui/Tooltip/Tooltip';

import type { HeaderToggleInfo } from '../useSwitchCart';
import { headerToggleStyles as styles } from './styles';

const CLOSED = StorageKeyEnum.ClosedBasketHints;

interface Props {
  headerToggleInfo: HeaderToggleInfo;
  switchCart: () => void;
}

/** Shows in which channel the basket is, and offers the other one. It follows the channel, not the touch. */
export function HeaderToggle({ headerToggleInfo, switchCart }: Props) {
  const isPickup = useGetMerchant() === MerchantEnum.Pickup;
  // In the words of the channel, but only if there were some when the toggle came up, and nobody has closed them.
  const hint = headerToggleInfo.tooltipMessage.trim();
  const [hasHint] = useState(hint !== '' && !getItemToArray(CLOSED).includes(hint));

  const toggle = (
    <ChannelToggle
      isPickup={isPickup}
      onToggle={(isWanted) => {
        if (isWanted !== isPickup) switchCart();
      }}
    />
  );
  if (!hasHint) return toggle;
  return (
    <View>
      {toggle}
      <Tooltip
        visible
        description={hint}
        onClose={() => setItemToArray(CLOSED, hint)}
        {...(isPickup ? styles.toDelivery : styles.toPickup)}
      />
    </View>
  );
}
