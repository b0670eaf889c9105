import { StyleSheet, View } from 'react-native';

import { Icon, type IconProps } from './Icon';
import type { IconName } from './icons';

interface EmblemProps extends Pick<IconProps, 'source' | 'color'> {
  ground?: IconName;
  /** Of the icon. */
  size?: number;
  groundSize?: number;
}

/** An icon on a ground of its own, above what a page has to say. */
export const Emblem = ({
  source,
  color = 'brand-red',
  ground = 'header_icon_bg',
  size = 48,
  groundSize = 118,
}: EmblemProps) => (
  <View style={[styles.emblem, { width: groundSize, height: groundSize }]}>
    <Icon source={ground} size={groundSize} containerStyle={styles.ground} />
    {/* In browsers a view lies above a placed picture, and a bare icon doesn't. */}
    <View>
      <Icon source={source} color={color} size={size} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  emblem: { alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute' },
});
