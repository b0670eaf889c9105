import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';

import { Map } from '#/features/address/Map/Map';
import { positionOf } from '#/features/address/rules/positionOf';
import type { MapHandle } from '#/platform/MapView.types';
import type { MapRegion, Position } from '#/platform/position.types';
import { useWindowSize } from '#/platform/windowSize';
import type { Merchant } from '#/services/channel/merchant';
import { useOnChange } from '#/ui/Screen/useOnChange';

import type { Store } from '../data/store';
import {
  type PressRestaurant,
  RestaurantListItem,
  rowKeyOf,
} from '../RestaurantCard/RestaurantListItem';
import { CARD_MARGIN, cardInView, restOf } from '../rules/cardStrip';
import { stripSnapping } from './stripSnapping';

interface RestaurantMapProps {
  ref?: Ref<MapHandle>;
  region?: Position & Partial<MapRegion>;
  restaurants: Store[];
  /** The page's channel. */
  merchant: Merchant;
  /** How much of the map shows around a chosen restaurant, in degrees. */
  span: Pick<MapRegion, 'latitudeDelta' | 'longitudeDelta'>;
  onRegionChangeComplete?: (region: MapRegion) => void;
  onPressRestaurant: PressRestaurant;
  /** Lies over the top of the map. */
  top?: ReactNode;
  /** Lies above the cards, at the right. */
  corner?: ReactNode;
}

/** So many cards ahead have their pictures before a swipe brings them into view. */
const AHEAD = 3;

/** Restaurants on the map, and as cards in a strip over its lower edge. The two move together. */
export function RestaurantMap({
  ref,
  region,
  restaurants,
  merchant,
  span,
  onRegionChangeComplete,
  onPressRestaurant,
  top,
  corner,
}: RestaurantMapProps) {
  const { width } = useWindowSize();
  const map = useRef<MapHandle>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (place) => map.current?.animateToRegion(place),
  }));
  const strip = useRef<ScrollView>(null);
  /** Where the strip is, and the card to which it is sent: those between are only passed. */
  const place = useRef<{ offset: number; target?: number }>({ offset: 0 });
  const [selected, setSelected] = useState(0);
  const [furthest, setFurthest] = useState(0);

  // A heart makes a new list of the same restaurants, another search a list of others.
  const listed = restaurants.map(rowKeyOf).join();
  const [shown, setShown] = useState(listed);
  if (shown !== listed) {
    setShown(listed);
    setSelected(0);
    setFurthest(0);
  }
  useOnChange(listed, () => {
    place.current = { offset: 0 };
    strip.current?.scrollTo({ x: 0, animated: false });
  });

  const select = (index: number) => {
    const store = restaurants[index];
    if (!store || index === selected) return;
    setSelected(index);
    setFurthest((reached) => Math.max(reached, index));
    const position = positionOf(store);
    if (position) map.current?.animateToRegion({ ...position, ...span });
  };
  const pressMarker = (index: number) => {
    if (index === selected) return;
    select(index);
    if (cardInView(place.current.offset, width) !== index) place.current.target = index;
    strip.current?.scrollTo({ x: restOf(index, width), animated: true });
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    place.current.offset = nativeEvent.contentOffset.x;
    const index = cardInView(place.current.offset, width);
    if (index === undefined) return;
    if (place.current.target === undefined) return select(index);
    if (place.current.target === index) place.current.target = undefined;
  };

  return (
    <View style={styles.page}>
      <Map
        ref={map}
        region={region}
        isShowLocationMarker={false}
        isShowsUserLocation
        markerData={restaurants}
        selectedStoreIndex={selected}
        onChangeSelectedStore={(_, index) => pressMarker(index)}
        onRegionChangeComplete={onRegionChangeComplete}
      />
      <View style={styles.top}>{top}</View>
      <View style={styles.bottom}>
        <View style={styles.corner}>{corner}</View>
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          decelerationRate="fast"
          snapToOffsets={restaurants.map((_, index) => restOf(index, width))}
          onScroll={follow}
          scrollEventThrottle={16}
          onTouchStart={() => (place.current.target = undefined)}
          style={[styles.strip, stripSnapping.strip]}
          contentContainerStyle={styles.cards}
        >
          {restaurants.map((store, index) => (
            <View
              key={rowKeyOf(store)}
              style={index === 0 ? stripSnapping.firstCard : stripSnapping.card}
            >
              <RestaurantListItem
                item={store}
                index={index}
                merchant={merchant}
                isFar={index > furthest + AHEAD}
                style={{ width: width - CARD_MARGIN }}
                onPressRestaurantCard={onPressRestaurant}
              />
            </View>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

const over = { position: 'absolute', right: 0, left: 0, pointerEvents: 'box-none' } as const;

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { ...over, top: 16, alignItems: 'center' },
  bottom: { ...over, bottom: 24, gap: 16 },
  corner: { alignItems: 'flex-end', paddingRight: 16, pointerEvents: 'box-none' },
  strip: { flexGrow: 0 },
  cards: { gap: 8, paddingHorizontal: 16 },
});
