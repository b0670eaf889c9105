import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { useIsNarrow } from '#/ui/theme/useIsNarrow';
import { Touchable } from '#/ui/Touchable/Touchable';

import { NewBadge } from './badges';

interface Tile {
  title: string;
  icon: IconName;
  isNew?: boolean;
  onOpen?: () => void;
}

interface HorizontalMenuProps {
  tiles: readonly Tile[];
  onPress: (title: string) => void;
}

/** The ways that people take most, side by side. */
export function HorizontalMenu({ tiles, onPress }: HorizontalMenuProps) {
  // There the longest word would be broken.
  const isNarrow = useIsNarrow();
  return (
    <View style={styles.row}>
      {tiles.map(({ title, icon, isNew, onOpen }) => (
        <Touchable
          key={icon}
          style={[styles.tile, !isNarrow && styles.padded]}
          onPress={() => {
            onPress(title);
            onOpen?.();
          }}
        >
          <View style={styles.badge}>{isNew && <NewBadge />}</View>
          <View style={styles.icon}>
            <Icon source={icon} color="brand-red" />
          </View>
          <CustomText
            typography={isNarrow ? 'Caption2' : 'Caption1'}
            weight="medium"
            color="BW-jet"
            textAlign="center"
            numberOfLines={2}
          >
            {title}
          </CustomText>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    ...frame,
    paddingTop: 28,
    paddingBottom: 12,
    backgroundColor: colors['BW-white'],
  },
  padded: { paddingHorizontal: 3 },
  badge: { position: 'absolute', top: 4 },
  icon: { borderWidth: 1, borderRadius: 10, borderColor: colors['BW-lilia'], padding: 8 },
});
