import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

/** A row that leads to what the wallet is good for. */
export function WalletVeskopayBenefit({ onPress }: { onPress: () => void }) {
  const t = useTranslate();
  const { themeColor } = useTheme();
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Icon source="confetti" color={themeColor} />
      <CustomText typography="Subtitle1" weight="medium" color="BW-jet" style={styles.text}>
        {t('orderDetail.veskopayAdvantages.title')}
      </CustomText>
      <Icon source="alt_arrow_right_20" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors['BW-lilia'],
    backgroundColor: colors['BW-white'],
  },
  text: { flex: 1 },
});
