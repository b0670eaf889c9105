import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useWindowSize } from '#/platform/windowSize';
import { Icon } from '#/ui/Icon/Icon';
import { colors } from '#/ui/theme/colors';

export const CARD_MARGIN = 20;

/** A card as it lies in the hand, with what stands on it. */
export function CardFace({ children }: PropsWithChildren) {
  const { width } = useWindowSize();
  return (
    <View style={[styles.card, { height: 0.56 * (width - 2 * CARD_MARGIN) }]}>
      <View style={styles.texts}>{children}</View>
      <Icon source="card_radio_waves" size={styles.waves} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 20,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors['BW-disable'],
    backgroundColor: colors['BW-pearl'],
  },
  texts: { flex: 1, justifyContent: 'space-between' },
  waves: { width: 19, height: 24 },
});
