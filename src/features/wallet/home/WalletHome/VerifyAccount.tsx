import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Body } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

/** For people whom the wallet could know better: their limits are low. */
export function VerifyAccount({ onPress }: { onPress: () => void }) {
  const translate = useTranslate();
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Icon source="shield_warning" color="brand-red-dark10" size={24} />
      <Body color="brand-red-dark10" style={styles.text}>
        {translate('wallet.home.components.verifyAccount.title')}
      </Body>
      <Icon source="alt_arrow_right" color="brand-red-dark10" />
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
    borderRadius: 12,
    borderColor: colors['red-firetruck-dark'],
    backgroundColor: colors['red-firetruck'],
  },
  text: { flex: 1 },
});
