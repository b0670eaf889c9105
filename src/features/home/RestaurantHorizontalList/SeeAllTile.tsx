import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Body } from '#/ui/Text/Text';
import { frame } from '#/ui/theme/frame';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

export function SeeAllTile({ onPress }: { onPress: () => void }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <Icon source="round_alt_arrow_right" color={themeColor} />
      <Body color={themeColor}>{translate('common.all')}</Body>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 160,
    height: 197,
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    ...frame,
  },
});
