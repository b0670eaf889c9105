import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Badge } from '#/ui/Badge/Badge';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { useIsNarrow } from '#/ui/theme/useIsNarrow';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { TabParameters } from '../routeParameters';
import { styles } from './styles';

interface TabItemProps extends TabParameters {
  isFocused: boolean;
  badge?: number;
  /** Stands in place of the label's text. */
  caption?: string;
  onPress: () => void;
}

export function TabItem({
  label,
  focusedIcon,
  unFocusedIcon,
  isFocused,
  badge,
  caption,
  onPress,
}: TabItemProps) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const isNarrow = useIsNarrow();
  const color = isFocused ? themeColor : 'BW-stone';

  return (
    <Touchable
      onPress={onPress}
      accessibilityRole="menuitem"
      accessibilityLabel={translate(label)}
      aria-selected={isFocused}
      style={[styles.item, isNarrow && styles.fitted]}
    >
      <View>
        <Icon source={isFocused ? focusedIcon : unFocusedIcon} color={color} />
        {badge !== undefined && badge !== 0 && (
          <Badge variant="notification" label={String(badge)} position={badgePosition} />
        )}
      </View>
      <CustomText
        typography="Caption2"
        weight={isFocused ? 'medium' : 'regular'}
        color={color}
        numberOfLines={1}
      >
        {caption ?? translate(label)}
      </CustomText>
    </Touchable>
  );
}

const badgePosition = { right: -9, top: -4 };
