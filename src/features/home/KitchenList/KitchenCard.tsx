import { StyleSheet, View } from 'react-native';

import { Picture } from '#/ui/Picture/Picture';
import { CustomText } from '#/ui/Text/Text';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

interface KitchenCardProps {
  name: string;
  image?: string;
  onPress: () => void;
}

export const KitchenCard = ({ name, image, onPress }: KitchenCardProps) => (
  <Touchable onPress={onPress} style={styles.card}>
    <View style={styles.box}>
      <Picture uri={image} fit="contain" style={styles.picture} />
    </View>
    <CustomText typography="Caption1" weight="medium" color="BW-jet" textAlign="center">
      {name}
    </CustomText>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { width: 74, gap: 4 },
  box: {
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    ...frame,
  },
  picture: { width: 66, height: 50 },
});
