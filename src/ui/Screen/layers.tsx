import { type PropsWithChildren, useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { hiddenFromReaders } from '#/platform/readerFocus';

/** What may lie above the pages, the lowest first. */
const LAYERS = ['page', 'offline', 'sheet', 'veil'] as const;
type Layer = (typeof LAYERS)[number];

let open: Layer[] = [];
const listeners = new Set<() => void>();

const change = (next: Layer[]) => {
  open = next;
  listeners.forEach((listener) => listener());
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Says that a layer lies above the others, as long as it is up. */
export function useLayer(layer: Layer, isUp = true): void {
  useEffect(() => {
    if (!isUp) return;
    change([...open, layer]);
    return () => change(open.filter((_, index) => index !== open.indexOf(layer)));
  }, [layer, isUp]);
}

/** For a layer's element: screen readers reach it only while nothing lies above it. */
export function useCoveredProps(layer: Layer) {
  const isCovered = () => open.some((other) => LAYERS.indexOf(other) > LAYERS.indexOf(layer));
  return hiddenFromReaders(useSyncExternalStore(subscribe, isCovered, isCovered));
}

/** Around all pages. */
export const Pages = ({ children }: PropsWithChildren) => (
  <View style={styles.pages} {...useCoveredProps('page')}>
    {children}
  </View>
);

const styles = StyleSheet.create({ pages: { flex: 1 } });
