import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { EatAndWinStep } from '../rules/ladder';

interface EatAndWinProps {
  data: EatAndWinStep[];
  /** How many steps are done. */
  progress: number;
  renderDescription: ReactNode;
}

/** More steps than these are too narrow for their texts. */
const IN_ONE_ROW = 5;

export function EatAndWin({ data, progress, renderDescription }: EatAndWinProps) {
  const rows = Math.ceil(data.length / IN_ONE_ROW);
  const width = `${100 / Math.ceil(data.length / rows)}%` as const;
  return (
    <View style={styles.column}>
      {renderDescription}
      <View style={styles.steps}>
        {data.map(({ id, text }, index) => (
          <View key={id} style={[styles.place, { width }]}>
            <Step text={text} isDone={index < progress} />
          </View>
        ))}
      </View>
    </View>
  );
}

const Step = ({ text, isDone }: { text: string; isDone: boolean }) => {
  const color = isDone ? 'BW-white' : 'green-seafoam-type';
  return (
    <View style={[styles.step, isDone && styles.done]}>
      <Icon source={isDone ? 'ticket_bold' : 'ticket'} color={color} size={18} />
      <CustomText
        typography="Subtitle1"
        weight={isDone ? 'bold' : 'regular'}
        color={color}
        numberOfLines={1}
        style={styles.text}
      >
        {text}
      </CustomText>
      {isDone && <Icon source="eatAndWinCheck" size={18} containerStyle={styles.corner} />}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: 12 },
  steps: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginHorizontal: -4 },
  place: { paddingHorizontal: 4 },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 32,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: colors['green-seafoam'],
    backgroundColor: colors['green-seafoam-light'],
  },
  done: { borderColor: colors.transparent, backgroundColor: colors['green-5star'] },
  text: { flexShrink: 1 },
  corner: { position: 'absolute', right: -6, top: -8 },
});
