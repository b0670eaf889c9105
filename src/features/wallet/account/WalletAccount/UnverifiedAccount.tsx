import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Caption, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

interface UnverifiedAccountProps {
  /** How many of the steps are done. */
  level: number;
  onPress: () => void;
}

const STEPS = [0, 1, 2];

/** Says how far the account is verified, and leads to what is missing. */
export function UnverifiedAccount({ level, onPress }: UnverifiedAccountProps) {
  const t = useTranslate();
  return (
    <Touchable onPress={onPress} style={styles.box}>
      <Row gap={8}>
        <Icon source="shield_warning" color="brand-red-dark10" />
        <Label color="brand-red-dark10" style={styles.grow}>
          {t('wallet.unverify.account.title')}
        </Label>
        <Icon source="alt_arrow_right_20" color="brand-red-dark10" />
      </Row>
      <View style={styles.panel}>
        <Label>
          {level === 1 ? t('wallet.unverify.account.level1') : t('wallet.unverify.account.level2')}
        </Label>
        <Caption>{`${level}/3 ${t('wallet.unverify.account.description')}`}</Caption>
        <Row gap={8}>
          {STEPS.map((step) => (
            <View key={step} style={[styles.step, step < level && styles.done]} />
          ))}
        </Row>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 12,
    ...frame,
    borderColor: colors['red-firetruck-dark'],
    padding: 12,
    backgroundColor: colors['red-firetruck'],
  },
  grow: { flex: 1 },
  panel: { gap: 8, borderRadius: 8, padding: 12, backgroundColor: colors['BW-white'] },
  step: { flex: 1, height: 6, borderRadius: 3, backgroundColor: colors['BW-disable'] },
  done: { backgroundColor: colors['green-5star'] },
});
