import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A vector animation as its file holds it. */
export interface AnimationFile {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: unknown[];
  layers: unknown[];
}

export interface AnimationHandle {
  play: () => void;
}

/** An animation plays from its start as soon as it is there, and over again. */
export interface AnimationProps {
  ref?: Ref<AnimationHandle>;
  source: AnimationFile;
  style?: StyleProp<ViewStyle>;
}
