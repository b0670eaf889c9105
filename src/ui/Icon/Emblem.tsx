import { StyleSheet, View } from 'react-native';

import { Icon, type IconProps } from './Icon';
import type { IconName } from './icons';

interface EmblemProps extends Pick<IconProps, 'source' | 'color'> {
  ground?: IconName;
  /** Of the icon. */
  size?: number;
}

/** An icon on a ground of its own, above what a page has to say. */
export const Emblem = ({
  source,
  color = 'brand-red',
  ground = 'header_icon_bg',
  size = 48,
}: EmblemProps) => (
  <View style={styles.emblem}>
    <Icon source={ground} size={SIDE} containerStyle={styles.ground} />
    <Icon source={source} color={color} size={size} />
  </View>
);

const SIDE = 118;

const styles = StyleSheet.create({
  emblem: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute' },
});
