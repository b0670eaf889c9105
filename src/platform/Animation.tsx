import LottieView from 'lottie-react-native';
import { type ComponentRef, useImperativeHandle, useRef } from 'react';

import type { AnimationProps } from './Animation.types';

export function Animation({ ref, source, style }: AnimationProps) {
  const player = useRef<ComponentRef<typeof LottieView>>(null);
  useImperativeHandle(ref, () => ({ play: () => player.current?.play() }), []);
  return <LottieView ref={player} source={source} style={style} autoPlay loop />;
}
