import { useState } from 'react';
import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';
import { Tooltip } from '#/ui/Tooltip/Tooltip';

import type { HeaderToggleInfo } from '../useSwitchCart';
import { headerToggleStyles as styles } from './styles';

interface Props {
  headerToggleInfo: HeaderToggleInfo;
  switchCart: () => void;
}

/** Shows in which channel the basket is, and offers the other one. It follows the channel, not the touch. */
export function HeaderToggle({ headerToggleInfo, switchCart }: Props) {
  const translate = useTranslate();
  const isPickup = useGetMerchant() === MerchantEnum.Pickup;
  // In the words of the channel, but only if there were some when the toggle came up.
  const hint = headerToggleInfo.tooltipMessage.trim();
  const [hasHint] = useState(hint !== '');

  const toggle = (
    <ToggleSwitch
      type="segmentControl"
      checked={isPickup}
      onToggle={(isWanted) => {
        if (isWanted !== isPickup) switchCart();
      }}
      leftText={translate('basket.toggle.delivery')}
      leftIcon="on_the_way"
      rightText={translate('basket.toggle.pickup')}
      rightIcon="food"
    />
  );
  if (!hasHint) return toggle;
  return (
    <View>
      <Tooltip
        visible
        description={hint}
        position={styles.hint}
        arrowPosition={isPickup ? styles.arrowToDelivery : styles.arrowToPickup}
      >
        {toggle}
      </Tooltip>
    </View>
  );
}
