import type { AnimationItem } from 'lottie-web';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { AnimationProps } from './Animation.types';

export function Animation({ ref, source, style }: AnimationProps) {
  const container = useRef<HTMLDivElement>(null);
  const player = useRef<AnimationItem>(null);
  useImperativeHandle(ref, () => ({ play: () => player.current?.play() }), []);

  useEffect(() => {
    let isInSight = false;
    const start = async () => {
      const lottie = await loadPlayer();
      if (!isInSight || !container.current || player.current) return;
      player.current = lottie.loadAnimation({
        container: container.current,
        // The player writes into what it plays, and others may be playing the same file.
        animationData: JSON.parse(JSON.stringify(source)),
      });
    };
    // It comes into sight once the page around it has been drawn, which need not wait for it. And pages beneath the
    // one in front stay mounted.
    const sight = new IntersectionObserver(([entry]) => {
      isInSight = entry?.isIntersecting ?? false;
      if (!isInSight) player.current?.pause();
      else if (player.current) player.current.play();
      // Without its player an animation is missing from the picture, and everything else goes on.
      else start().catch(() => undefined);
    });
    if (container.current) sight.observe(container.current);

    return () => {
      isInSight = false;
      sight.disconnect();
      player.current?.destroy();
      player.current = null;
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

const loadPlayer = async () => (await import('lottie-web/build/player/lottie_light')).default;
