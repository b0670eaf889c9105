import { useEffect, useState } from 'react';
import { Animated, Modal, StyleSheet } from 'react-native';

import type { PopupWindowProps } from './PopupWindow.types';

const FADE = 200;

/**
 * An iPhone's window that is shown again while it still fades stays for good, unseen, and takes every touch. So the
 * popup fades inside its window, which comes and goes at once.
 */
export function PopupWindow({ isVisible, label, children }: PopupWindowProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isOpen, setIsOpen] = useState(isVisible);
  if (isVisible && !isOpen) setIsOpen(true);

  useEffect(() => {
    const toValue = isVisible ? 1 : 0;
    Animated.timing(opacity, { toValue, duration: FADE, useNativeDriver: true }).start();
    if (isVisible) return;
    const timer = setTimeout(() => setIsOpen(false), FADE);
    return () => clearTimeout(timer);
  }, [isVisible, opacity]);

  return (
    <Modal visible={isOpen} transparent animationType="none" aria-label={label}>
      {/* What fades has been answered: a second press must not answer again. */}
      <Animated.View
        style={[styles.content, { opacity, pointerEvents: isVisible ? 'auto' : 'none' }]}
      >
        {children}
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
