import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { COORDINATES_FOR_ANKARA } from '#/services/constants';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { CartProgressBar } from '#/ui/CartProgressBar/CartProgressBar';
import { Tooltip } from '#/ui/Tooltip/Tooltip';

import type { MapRegion, Position } from '#/platform/position.types';
import { LocateButton } from '../Map/LocateButton';
import { Map } from '../Map/Map';

interface SelectAddressFromMapViewProps {
  region?: Position | MapRegion;
  /** The pin goes where the phone is. */
  isFollowing: boolean;
  setRegion: (region: MapRegion) => void;
  isComeOut?: boolean;
  /** Somebody's own address needs its very door, and so the map. */
  isShowLocationWarning: boolean;
  /** Everybody else may name their area in its place. */
  isShowEnterAddressButton: boolean;
  isLocationPermissionGranted: boolean;
  getGeolocation: () => void;
  onPressConfirmButton: () => void;
  onPressEnterAddressButton: () => void;
}

export function SelectAddressFromMapView({
  region = COORDINATES_FOR_ANKARA,
  isFollowing,
  setRegion,
  isComeOut = false,
  isShowLocationWarning,
  isShowEnterAddressButton,
  isLocationPermissionGranted,
  getGeolocation,
  onPressConfirmButton,
  onPressEnterAddressButton,
}: SelectAddressFromMapViewProps) {
  const translate = useTranslate();
  return (
    <View style={styles.page}>
      <View style={styles.map}>
        <Map
          region={region}
          isShowNeighbourhood={isShowLocationWarning}
          useLocationDisabled={isFollowing}
          onRegionChangeComplete={setRegion}
        />
        {isShowLocationWarning && (
          <View style={styles.notice}>
            <CartProgressBar
              progress={0}
              text={
                isComeOut
                  ? 'selectAddressFromMap.isComeOut.infoBar'
                  : 'selectAddressFromMap.infoBar'
              }
            />
          </View>
        )}
        <View style={styles.locate}>
          <Tooltip
            visible={!isLocationPermissionGranted}
            position={{ right: 60, bottom: 0 }}
            arrowPosition={{ right: -6, bottom: 18 }}
            title={translate('selectAddressFromMap.tooltipTitle')}
            description={translate('selectAddressFromMap.tooltipDescription')}
          >
            <LocateButton isPermitted={isLocationPermissionGranted} onPress={getGeolocation} />
          </Tooltip>
        </View>
      </View>
      <MainButton
        text={translate('selectAddressFromMap.confirmLocation')}
        onPress={onPressConfirmButton}
        second={
          isShowEnterAddressButton
            ? {
                text: translate('selectAddressFromMap.enterAddress'),
                onPress: onPressEnterAddressButton,
              }
            : undefined
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  map: { flex: 1 },
  notice: {
    position: 'absolute',
    top: 16,
    left: 16,
    right: 16,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  locate: { position: 'absolute', right: 16, bottom: 16 },
});
