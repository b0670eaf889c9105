import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useWindowSize } from '#/platform/windowSize';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';

interface StepBarProps {
  labels: string[];
  /** The position of the step that is under way. Behind the last one, all are done. */
  current: number;
  /** Stands in the current step's circle, in place of its number. */
  mark?: ReactNode;
}

/** How far something has come, step by step. */
export function StepBar({ labels, current, mark }: StepBarProps) {
  const { width } = useWindowSize();
  const room = (width - 2 * MARGIN) / labels.length;
  // Four steps are too wide for the narrowest phones.
  const narrowing = Math.max(STEP + (CURRENT_STEP - STEP) / labels.length - room, 0);
  const widthOf = (index: number) => (index === current ? CURRENT_STEP : STEP) - narrowing;
  return (
    <View style={styles.bar}>
      {labels.map((label, index) => (
        <Step
          key={label}
          label={label}
          number={index + 1}
          state={index === current ? 'current' : index < current ? 'done' : 'toCome'}
          width={widthOf(index)}
          wayOn={index + 1 < labels.length ? (widthOf(index) + widthOf(index + 1)) / 2 : undefined}
          mark={mark}
        />
      ))}
    </View>
  );
}

interface StepProps {
  label: string;
  number: number;
  state: 'done' | 'current' | 'toCome';
  width: number;
  /** From the middle of this step to the middle of the next; the last one has none. */
  wayOn?: number;
  mark?: ReactNode;
}

function Step({ label, number, state, width, wayOn, mark }: StepProps) {
  const { themeColor } = useTheme();
  const color = colors[themeColor];
  const isToCome = state === 'toCome';
  const isCurrent = state === 'current';

  return (
    <View style={{ width }}>
      {wayOn !== undefined && (
        <LinearGradient
          colors={[isToCome ? TO_COME : color, state === 'done' ? color : TO_COME]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.connector, { width: wayOn }]}
        />
      )}
      <View style={styles.marker}>
        <View
          style={[
            styles.circle,
            isCurrent && styles.currentCircle,
            isToCome ? styles.circleToCome : { borderColor: color, backgroundColor: color },
            isCurrent && mark !== undefined && styles.aroundMark,
          ]}
        >
          {state === 'done' && <Icon source="check_bold" color="BW-white" size={14} />}
          {isCurrent && mark}
          {state !== 'done' && !(isCurrent && mark) && (
            <CustomText
              typography={isCurrent ? 'Headline2' : 'Caption1'}
              weight="bold"
              color={isCurrent ? 'BW-white' : 'BW-smoke'}
            >
              {number}
            </CustomText>
          )}
        </View>
      </View>
      <CustomText
        typography="Caption1"
        weight={isToCome ? 'bold' : 'medium'}
        color={isToCome ? 'BW-smoke' : 'BW-jet'}
        textAlign="center"
        style={isCurrent && styles.currentLabel}
      >
        {label}
      </CustomText>
    </View>
  );
}

const TO_COME = colors['BW-disable'];
const CIRCLE = 40;

const STEP = 76;
const CURRENT_STEP = 92;
/** To the window's edges. */
const MARGIN = 16;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center' },
  connector: { position: 'absolute', left: '50%', top: CIRCLE / 2 - 1, height: 2 },
  marker: { height: CIRCLE, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  currentCircle: { width: CIRCLE, height: CIRCLE, borderWidth: 2, borderRadius: CIRCLE / 2 },
  aroundMark: { backgroundColor: colors['BW-white'] },
  circleToCome: { borderWidth: 1, borderColor: TO_COME, backgroundColor: colors['BW-lilia'] },
  currentLabel: { marginTop: 4 },
});
