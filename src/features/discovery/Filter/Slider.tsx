import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { useTranslate } from '#/i18n/translate';
import { useWindowSize } from '#/platform/windowSize';
import { Caption } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';

import { amountAt, placeOf } from '../rules/amountSlider';

interface SliderProps {
  min: number;
  max: number;
  /** Null at the right end, where every amount will do. */
  cartAmount?: string | number | null;
  setCartAmount: (amount: string | null) => void;
  accessibilityLabel: string;
}

/** Chooses up to which minimum amount a restaurant will do. */
export function Slider({ min, max, cartAmount, setCartAmount, accessibilityLabel }: SliderProps) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const { width } = useWindowSize();
  const scale = { min, max, travel: 0.9 * width - 24 };
  const rest = placeOf(cartAmount, scale);
  const [dragged, setDragged] = useState<number>();
  const place = dragged ?? rest;

  const textOf = (amount: number) =>
    amount >= max ? translate('slider.all') : `${Math.floor(amount)} TL`;
  const value = textOf(dragged === undefined ? Number(cartAmount ?? max) : amountAt(place, scale));

  const placeAfter = (distance: number) => Math.min(Math.max(rest + distance, 0), scale.travel);
  const choose = (amount: number) => {
    const whole = Math.round(amount);
    setCartAmount(whole >= max ? null : String(whole));
  };
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-4, 4])
    .failOffsetY([-12, 12])
    .onUpdate(({ translationX }) => setDragged(placeAfter(translationX)))
    .onEnd(({ translationX }) => choose(amountAt(placeAfter(translationX), scale)))
    .onFinalize(() => setDragged(undefined));

  const ground = { backgroundColor: colors[themeColor] };
  const shift = { transform: [{ translateX: place }] };
  // Over the knob, but never over the page's edges.
  const bubbleLeft = Math.min(Math.max(place + (KNOB - BUBBLE) / 2, 0), width - 32 - BUBBLE);
  return (
    <View style={{ width: width - 48 }}>
      <View style={styles.scale}>
        <View style={styles.track} />
        <View style={[styles.filled, ground, { width: place }]} />
        <View style={[styles.bubble, ground, { transform: [{ translateX: bubbleLeft }] }]}>
          <Caption color="BW-white">{value}</Caption>
        </View>
        <GestureDetector gesture={drag}>
          <View
            accessible
            accessibilityRole="adjustable"
            accessibilityLabel={accessibilityLabel}
            accessibilityValue={{ text: value }}
            accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
            onAccessibilityAction={({ nativeEvent }) => {
              const step = nativeEvent.actionName === 'increment' ? STEP : -STEP;
              choose(Math.max(Number(cartAmount ?? max) + step, min));
            }}
            hitSlop={16}
            style={[styles.knob, ground, shift]}
          />
        </GestureDetector>
      </View>
      <View style={styles.ends}>
        <Caption>{String(Math.floor(min))}</Caption>
        <Caption>{translate('slider.all')}</Caption>
      </View>
    </View>
  );
}

/** For those who change the amount without dragging, in TL. */
const STEP = 50;
const KNOB = 20;
const BUBBLE = 52;

const styles = StyleSheet.create({
  scale: { height: 60, justifyContent: 'flex-end' },
  track: {
    position: 'absolute',
    right: 0,
    bottom: 8.5,
    left: 0,
    height: 3,
    borderRadius: 2,
    backgroundColor: colors['BW-disable'],
  },
  filled: { position: 'absolute', bottom: 8, left: 0, height: 4, borderRadius: 2 },
  knob: { width: KNOB, height: KNOB, borderRadius: KNOB / 2 },
  bubble: {
    position: 'absolute',
    bottom: 40,
    left: 0,
    width: BUBBLE,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
});
