import { StyleSheet, View } from 'react-native';

import type { SalesChannel } from '#/services/channel/salesChannel';
import { Picture } from '#/ui/Picture/Picture';
import { CustomText } from '#/ui/Text/Text';
import { colors, colorSelector } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

interface ChannelCardProps {
  channel: SalesChannel;
  onPress: () => void;
}

export function ChannelCard({ channel, onPress }: ChannelCardProps) {
  const { salesChannelName, salesChannelCode, description, image, isActive } = channel;
  const color = colorSelector(salesChannelCode) ?? 'BW-jet';
  return (
    <Touchable
      onPress={onPress}
      disabled={!isActive}
      accessibilityLabel={salesChannelName}
      style={[styles.card, { backgroundColor: colors[isActive ? color : 'BW-disable'] }]}
    >
      <View style={styles.texts}>
        <CustomText typography="Title2" weight="bold" color="BW-white">
          {salesChannelName}
        </CustomText>
        <CustomText typography="Subtitle1" color="BW-white">
          {description}
        </CustomText>
      </View>
      <Picture uri={image} fit="contain" style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', borderRadius: 16, padding: 16 },
  texts: { flex: 1, gap: 4 },
  picture: { width: 112, height: 112 },
});
