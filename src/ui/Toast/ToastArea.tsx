import { type PropsWithChildren, useState } from 'react';
import { PanResponder, View, type ViewStyle } from 'react-native';

import { hostHolder } from '../overlayHosts';

/** How the toast on screen takes a finger that moves. */
interface Push {
  isOn: (startY: number) => boolean;
  follow: (dy: number) => void;
  release: (dy: number) => void;
  comeBack: () => void;
}

export const { get: getPush, set: setPush } = hostHolder<Push>();

/**
 * Lies around all that a toast may cover. Taps go through the toast to what lies beneath it, so it can't feel by itself
 * that somebody pushes it away.
 */
export function ToastArea({ style, children }: PropsWithChildren<{ style?: ViewStyle }>) {
  const [panHandlers] = useState(feelPushes);
  return (
    <View style={style} {...panHandlers}>
      {children}
    </View>
  );
}

function feelPushes() {
  // The way until it is clear that this is no tap. What comes after it is counted from there.
  let start = 0;
  return PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { moveY, dy }) => {
      start = dy;
      return Math.abs(dy) > TAP && (getPush()?.isOn(moveY - dy) ?? false);
    },
    onPanResponderMove: (_, { dy }) => getPush()?.follow(start + dy),
    onPanResponderRelease: (_, { dy }) => getPush()?.release(start + dy),
    onPanResponderTerminate: () => getPush()?.comeBack(),
  }).panHandlers;
}

/** A finger that presses moves a little, too. In points. */
const TAP = 4;
