import { StyleSheet, View } from 'react-native';

import { useGetMerchant } from '#/services/channel/merchant';
import { Illustration } from '#/ui/Icon/Illustration';
import type { ImageName } from '#/ui/Icon/images';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { OrderStatusInfo } from '../data/order';
import { OrderStatusIconAnimation } from '../OrderStatusIconAnimation/OrderStatusIconAnimation';

interface StatusPictureProps {
  statusInfo?: OrderStatusInfo;
  background: ImageName;
}

/** Where an order stands, large enough to be seen first. */
export function StatusPicture({ statusInfo, background }: StatusPictureProps) {
  const merchant = useGetMerchant();
  const { themeColor } = useTheme();
  return (
    <View style={styles.picture}>
      <Illustration source={background} color={themeColor} style={styles.background} />
      <OrderStatusIconAnimation statusInfo={statusInfo} merchant={merchant} />
    </View>
  );
}

const SIZE = 118;

const styles = StyleSheet.create({
  picture: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  background: { position: 'absolute', width: SIZE, height: SIZE, opacity: 0.4 },
});
