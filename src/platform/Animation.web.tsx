import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { AnimationProps } from './Animation.types';
import { drawAnimation } from './drawAnimation';

export function Animation({ ref, source, style }: AnimationProps) {
  const container = useRef<HTMLDivElement>(null);
  // It never stands still.
  useImperativeHandle(ref, () => ({ play: () => undefined }), []);

  useEffect(() => {
    const host = container.current;
    if (!host) return;
    let stop: (() => void) | undefined;
    // It comes into sight once the page around it has been drawn, which need not wait for it. And pages beneath the
    // one in front stay mounted.
    const sight = new IntersectionObserver((changes) => {
      stop?.();
      // A busy page hears of several changes at once.
      stop = changes.at(-1)?.isIntersecting ? drawAnimation(source, host) : undefined;
    });
    sight.observe(host);

    return () => {
      sight.disconnect();
      stop?.();
    };
  }, [source]);

  return (
    <View style={style} aria-hidden>
      <div ref={container} style={apart} />
    </View>
  );
}

/** On a layer of its own: else each of its pictures would have the whole page painted anew. */
const apart = { width: '100%', height: '100%', contain: 'strict', willChange: 'transform' };
