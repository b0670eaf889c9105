import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import type { Choice } from '#/services/format/date';

import { Button } from '../Button/Button';
import { RadioBox } from '../RadioBox/RadioBox';
import { CustomText, Title } from '../Text/Text';
import { type ColorName, colors } from '../theme/colors';

/** A list of which one entry is chosen. */
interface Column {
  title: string;
  choices: Choice[];
  selected: number;
  onSelect: (value: number) => void;
}

interface RadioColumnsProps {
  title: string;
  columns: Column[];
  color?: ColorName;
  /** Missing until something is chosen in each column. */
  onConfirm?: () => void;
}

/** Lists side by side in the bottom sheet, from which a day or a time is put together. */
export function RadioColumns({ title, columns, color, onConfirm }: RadioColumnsProps) {
  const t = useTranslate();
  return (
    <View style={styles.body}>
      <Title role="heading">{title}</Title>
      <View style={styles.columns}>
        {columns.map((column) => (
          <RadioColumn key={column.title} {...column} color={color} />
        ))}
      </View>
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

function RadioColumn({
  title,
  choices,
  selected,
  color,
  onSelect,
}: Column & { color?: ColorName }) {
  const [openedAt] = useState(() => choices.findIndex(({ value }) => value === selected));

  return (
    <View style={styles.column} role="radiogroup" aria-label={title}>
      <CustomText typography="Subtitle1" weight="bold" color="BW-stone">
        {title}
      </CustomText>
      <BottomSheetFlatList
        data={choices}
        extraData={selected}
        keyExtractor={({ title: key }: Choice) => key}
        renderItem={({ item }: { item: Choice }) => (
          <View style={styles.row}>
            <RadioBox
              title={item.title}
              checked={item.value === selected}
              selectedColor={color}
              onChange={() => onSelect(item.value)}
            />
          </View>
        )}
        getItemLayout={(_: unknown, index: number) => ({
          index,
          length: ROW_HEIGHT,
          offset: index * ROW_HEIGHT,
        })}
        initialScrollIndex={Math.max(openedAt, 0)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
      />
      <LinearGradient
        colors={[`${colors['BW-white']}00`, colors['BW-white']]}
        style={styles.fade}
      />
    </View>
  );
}

const ROW_HEIGHT = 40;
const FADE_HEIGHT = 32;

const styles = StyleSheet.create({
  body: { flex: 1, gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  columns: { flex: 1, flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 8 },
  rows: { paddingBottom: FADE_HEIGHT },
  row: { height: ROW_HEIGHT, justifyContent: 'center' },
  fade: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: FADE_HEIGHT,
    pointerEvents: 'none',
  },
});
