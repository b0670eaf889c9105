import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';

import { Badge } from '../Badge/Badge';
import { Icon } from '../Icon/Icon';
import type { IconName } from '../Icon/icons';
import { usualPurpose } from '../Icon/usualPurpose';
import { type ColorName, colors } from '../theme/colors';

interface BackButtonProps {
  source?: IconName;
  color: ColorName;
  badgeCount?: number;
  onPress: () => void;
}

const touchArea = { top: 6, right: 6, bottom: 6, left: 6 };

export function BackButton({
  source = 'alt_arrow_left',
  color,
  badgeCount,
  onPress,
}: BackButtonProps) {
  const translate = useTranslate();
  return (
    <View>
      <Icon
        source={source}
        color={color}
        onPress={onPress}
        hitSlop={touchArea}
        // Some pages without a way back have their messages there.
        accessibilityLabel={
          source === 'notification' ? usualPurpose(source) : translate('blindLook.backIconText')
        }
      />
      {!!badgeCount && (
        <Badge
          variant="notification"
          label={badgeCount}
          // Grows away from the icon, which a long number would hide.
          position={{ top: -4, left: 13 }}
          textColor="brand-red"
          style={{ backgroundColor: colors['BW-white'] }}
        />
      )}
    </View>
  );
}
