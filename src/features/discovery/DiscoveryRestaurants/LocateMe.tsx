import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import { LocateButton } from '#/features/address/Map/LocateButton';
import { askForLocation } from '#/features/address/SelectAddressFromMap/askForLocation';
import { useCurrentPosition } from '#/features/address/useCurrentPosition';
import { readPosition } from '#/platform/position';
import type { MapRegion } from '#/platform/position.types';
import { useGetMerchant } from '#/services/channel/merchant';

/** Leads the map to where the phone is. */
export function LocateMe({ onLocated }: { onLocated: (region: MapRegion) => void }) {
  const merchant = useGetMerchant();
  const isPermitted = useGetLocationPermissionStatus();
  const { currentPosition } = useCurrentPosition();

  const locate = async () => {
    if (!isPermitted) return askForLocation(merchant);
    // The phone may not have found itself when the map was opened.
    const here = currentPosition ?? (await readPosition().catch(() => undefined));
    if (here) onLocated({ ...SPAN, latitude: here.latitude, longitude: here.longitude });
  };

  return <LocateButton isPermitted={isPermitted} onPress={() => void locate()} />;
}

const SPAN = { latitudeDelta: 0.003, longitudeDelta: 0.003 };
