import { StyleSheet } from 'react-native';

import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import type { MapRegion } from '#/features/address/data/position';
import { askForLocation } from '#/features/address/SelectAddressFromMap/askForLocation';
import { useCurrentPosition } from '#/features/address/useCurrentPosition';
import { readPosition } from '#/platform/position';
import { useGetMerchant } from '#/services/channel/merchant';
import { Icon } from '#/ui/Icon/Icon';
import { colors } from '#/ui/theme/colors';
import { shadow } from '#/ui/theme/shadow';
import { useTheme } from '#/ui/theme/ThemeProvider';

/** Leads the map to where the phone is. */
export function LocateMe({ onLocated }: { onLocated: (region: MapRegion) => void }) {
  const merchant = useGetMerchant();
  const { themeColor } = useTheme();
  const isPermitted = useGetLocationPermissionStatus();
  const { currentPosition } = useCurrentPosition();

  const locate = async () => {
    if (!isPermitted) return askForLocation(merchant);
    // The phone may not have found itself when the map was opened.
    const here = currentPosition ?? (await readPosition().catch(() => undefined));
    if (here) onLocated({ ...SPAN, latitude: here.latitude, longitude: here.longitude });
  };

  return (
    <Icon
      source={isPermitted ? 'map_fill' : 'map_empty'}
      color={themeColor}
      onPress={() => void locate()}
      containerStyle={styles.button}
    />
  );
}

const SPAN = { latitudeDelta: 0.003, longitudeDelta: 0.003 };

const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors['BW-white'],
    ...shadow,
  },
});
