import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';

import { Button } from '../Button/Button';
import { Title } from '../Text/Text';
import type { ColorName } from '../theme/colors';

interface RadioColumnsProps {
  title: string;
  /** Each a `RadioColumn`. */
  children: ReactNode;
  color?: ColorName;
  /** Missing until something is chosen in each column. */
  onConfirm?: () => void;
}

/** Lists side by side in the bottom sheet, from which a day or a time is put together. */
export function RadioColumns({ title, children, color, onConfirm }: RadioColumnsProps) {
  const t = useTranslate();
  return (
    <View style={styles.body}>
      <Title role="heading">{title}</Title>
      <View style={styles.columns}>{children}</View>
      <Button
        size="large"
        text={t('datePicker.confirmButton')}
        color={color}
        disabled={!onConfirm}
        onPress={onConfirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  columns: { flex: 1, flexDirection: 'row', gap: 8 },
});
