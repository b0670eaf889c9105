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
  const hint = headerToggleInfo.tooltipMessage.trim();
  const [closedBefore] = useState(() => getItemToArray(CLOSED));
  const isOpen = hint !== '' && !closedBefore.includes(hint);
  // Each channel has words of its own, but a hint comes up only together with the toggle.
  const [hasHint] = useState(isOpen);

  return (
    <View>
      <ChannelToggle
        isPickup={isPickup}
        onToggle={(isWanted) => {
          if (isWanted !== isPickup) switchCart();
        }}
      />
      {hasHint && isOpen && (
        <Tooltip
          visible
          description={hint}
          onClose={() => setItemToArray(CLOSED, hint)}
          {...(isPickup ? styles.toDelivery : styles.toPickup)}
        />
      )}
    </View>
  );
}
