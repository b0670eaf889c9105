import type { Store } from '#/features/discovery/data/store';
import { MapMarker } from '#/platform/MapView';
import { icons } from '#/ui/Icon/icons';

import { positionOf } from '../rules/positionOf';
import { getIcon } from '../rules/storeMarkers';

interface StoreMarkerProps {
  data: Store;
  index: number;
  selectedStore: boolean;
  onChangeSelectedStore?: (store: Store, index: number) => void;
}

/** Nothing for a restaurant whose place isn't known. */
export function StoreMarker({
  data,
  index,
  selectedStore,
  onChangeSelectedStore,
}: StoreMarkerProps) {
  const position = positionOf(data);
  return (
    position && (
      <MapMarker
        position={position}
        picture={icons[getIcon(data, selectedStore)]}
        isOnTop={selectedStore}
        onPress={onChangeSelectedStore && (() => onChangeSelectedStore(data, index))}
        accessibilityLabel={data.name}
      />
    )
  );
}
