import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Choice } from '#/services/format/date';

import { RadioBox } from '../RadioBox/RadioBox';
import { CustomText } from '../Text/Text';
import { type ColorName, colors } from '../theme/colors';

interface RadioColumnProps {
  title: string;
  choices: Choice[];
  selected: number;
  selectedColor?: ColorName;
  onSelect: (value: number) => void;
}

/** A list in the bottom sheet of which one entry is chosen. Several stand side by side. */
export function RadioColumn({
  title,
  choices,
  selected,
  selectedColor,
  onSelect,
}: RadioColumnProps) {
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
              selectedColor={selectedColor}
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
