/*
 * Draws a pressable row with an icon in the theme's colour, a label and an arrow; where it leads
 * is up to the caller's onPress.
 */
import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

/** A row that leads to what the wallet is good for. */
export function WalletVeskopayBenefit({ onPress }: { onPress: () => void }) {
  const t = useTranslate();
  const { themeColor } = useTheme();
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Icon source="confetti" color={themeColor} />
      <Label weight="medium" style={styles.text}>
        {t('orderDetail.veskopayAdvantages.title')}
      </Label>
      <Icon source="alt_arrow_right_20" />
    </Touchable>
  );
}

/**
 * The order matters: borderRadius and backgroundColor stand after the spread frame, so they win
 * over its values. The text's flex pushes the arrow to the far edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    ...frame,
    borderRadius: 8,
    backgroundColor: colors['BW-white'],
  },
  text: { flex: 1 },
});
