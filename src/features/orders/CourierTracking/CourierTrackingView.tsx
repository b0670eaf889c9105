import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MapRegion, Position } from '#/platform/position.types';
import { Map } from '#/features/address/Map/Map';
import { useTranslate } from '#/i18n/translate';
import { ToastBase } from '#/ui/Toast/ToastBase';

import type { CourierTrackingInfo } from '../data/courierTracking';
import { getCourierStatusText } from '../rules/courierTexts';
import { OrderTrackingCard } from './OrderTrackingCard';

interface CourierTrackingViewProps {
  courierTrackingData?: CourierTrackingInfo;
  /** A new one moves the map; otherwise it stays where the user has moved it. */
  region?: Position & Partial<MapRegion>;
  onNavigateLiveSupport: () => void;
}

export function CourierTrackingView({
  courierTrackingData: data,
  region,
  onNavigateLiveSupport,
}: CourierTrackingViewProps) {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const { title, description } = getCourierStatusText(data);

  return (
    <View style={styles.page}>
      <Map
        region={region}
        isShowLocationMarker={false}
        useLocationDisabled={false}
        courierMarkerData={data && [data]}
      />
      {title && description && (
        <View style={styles.note}>
          <ToastBase type="info" icon="scooter_fill_icon" title={t(title)} text={t(description)} />
        </View>
      )}
      <View style={[styles.card, { bottom: bottom + 16 }]}>
        <OrderTrackingCard data={data} onPressLiveSupport={onNavigateLiveSupport} />
      </View>
    </View>
  );
}

const aside = { position: 'absolute', left: 16, right: 16 } as const;

const styles = StyleSheet.create({
  page: { flex: 1 },
  note: { ...aside, top: 16 },
  card: aside,
});
