import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '#/ui/Button/Button';
import { colors } from '#/ui/theme/colors';

interface OrderDetailBottomProps {
  buttonText: string;
  onPress: () => void;
}

/** One button that stays in sight below the page. */
export function OrderDetailBottom({ buttonText, onPress }: OrderDetailBottomProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + LOWER_EDGE }]}>
      <Button size="large" text={buttonText} onPress={onPress} />
    </View>
  );
}

const LOWER_EDGE = Platform.OS === 'ios' ? 0 : 24;

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: colors['BW-lilia'],
    backgroundColor: colors['BW-white'],
  },
});
