import type { Store } from '#/features/discovery/data/store';
import { MapMarker } from '#/platform/MapView';
import { icons } from '#/ui/Icon/icons';

import { getIcon } from '../rules/storeMarkers';

interface StoreMarkerProps {
  data: Store;
  index: number;
  selectedStore: boolean;
  onChangeSelectedStore?: (store: Store, index: number) => void;
}

export const StoreMarker = ({
  data,
  index,
  selectedStore,
  onChangeSelectedStore,
}: StoreMarkerProps) => (
  <MapMarker
    position={data}
    picture={icons[getIcon(data, selectedStore)]}
    isOnTop={selectedStore}
    onPress={onChangeSelectedStore && (() => onChangeSelectedStore(data, index))}
    accessibilityLabel={data.name}
  />
);
