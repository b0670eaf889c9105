import 'leaflet/dist/leaflet.css';

import type * as Leaflet from 'leaflet';
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';

import type { MapRegion } from '#/platform/position.types';

import { GLIDE, type MapHandle, type MapMarkerProps, type MapViewProps } from './MapView.types';
import { readPosition } from './position';

type Library = typeof Leaflet;

const MapContext = createContext<{ map?: Leaflet.Map; library?: Library }>({});

let loadedLibrary: Library | undefined;
const loadLibrary = async () => (loadedLibrary = await import('leaflet'));

/** In milliseconds, after the library could not be loaded. */
const NEXT_TRY = 1000;

/** A map for the browser. Its library comes with the first one. */
export function MapView({ ref, ...properties }: MapViewProps) {
  const { isMovable } = properties;
  const [library, setLibrary] = useState(loadedLibrary);
  const map = useRef<MapHandle>(null);
  /** Where the app wanted to go before there was a map. */
  const missed = useRef<MapRegion>(undefined);
  useImperativeHandle(ref, () => ({
    animateToRegion: (target) => {
      if (map.current) map.current.animateToRegion(target);
      else missed.current = target;
    },
  }));

  useEffect(() => {
    if (library) return;
    let waiting: ReturnType<typeof setTimeout>;
    let isGone = false;
    const load = () =>
      loadLibrary().then(setLibrary, () => {
        if (!isGone) waiting = setTimeout(load, NEXT_TRY);
      });
    // A still map decorates a page that has more urgent things to load.
    waiting = setTimeout(load, isMovable ? 0 : 1000);
    return () => {
      isGone = true;
      clearTimeout(waiting);
    };
  }, [library, isMovable]);
  useEffect(() => {
    if (library && missed.current) map.current?.animateToRegion(missed.current);
  }, [library]);

  return library ? <LoadedMap ref={map} library={library} {...properties} /> : null;
}

/** It tells moves by hand from the app's own, as phones do. */
function LoadedMap({
  library,
  ref,
  region,
  isMovable,
  onMovedByHand,
  showsUserLocation = false,
  accessibilityLabel = '',
  groundUrl,
  children,
}: MapViewProps & { library: Library }) {
  const [map] = useState(() => newMap(library, isMovable, groundUrl));
  const host = useRef<HTMLDivElement>(null);
  /** What the map shows, or will show as soon as it has a size. */
  const shown = useRef<MapRegion>(undefined);
  const isMovedByApp = useRef(false);

  const show = (target: MapRegion, duration = 0) => {
    isMovedByApp.current = true;
    shown.current = target;
    map.invalidateSize({ animate: false });
    if (map.getSize().x === 0) return;
    if (duration > 0) map.flyToBounds(boundsOf(target), { duration: duration / 1000 });
    else map.fitBounds(boundsOf(target), { animate: false });
  };

  const follow = useEffectEvent(() => {
    if (region && region !== shown.current) show(region);
  });
  const resize = useEffectEvent(() => {
    if (shown.current) show(shown.current);
  });
  const report = useEffectEvent(() => {
    if (isMovedByApp.current || !isMovable) return;
    shown.current = regionOf(map);
    onMovedByHand(shown.current);
  });

  useEffect(() => {
    const box = map.getContainer();
    host.current?.append(box);
    const sizes = new ResizeObserver(() => resize());
    sizes.observe(box);
    const takeOver = () => void (isMovedByApp.current = false);
    HAND.forEach((name) => box.addEventListener(name, takeOver, true));
    const end = () => report();
    map.on('moveend', end);
    return () => {
      map.off('moveend', end);
      HAND.forEach((name) => box.removeEventListener(name, takeOver, true));
      sizes.disconnect();
      box.remove();
    };
  }, [map]);
  useEffect(() => follow(), [region]);
  useEffect(
    () => map.getContainer().setAttribute('aria-label', accessibilityLabel),
    [map, accessibilityLabel],
  );
  useImperativeHandle(ref, () => ({ animateToRegion: (target) => show(target, GLIDE) }));

  return (
    <MapContext value={{ map, library }}>
      <div ref={host} style={fill} />
      {showsUserLocation && <UserLocation />}
      {children}
    </MapContext>
  );
}

/** What a hand begins with. From then on the map is its own, until the app moves it again. */
const HAND = ['pointerdown', 'wheel', 'keydown'];

/** The map lives in an element of its own, which stands in the page while the component does. */
function newMap(library: Library, isMovable: boolean, groundUrl: string): Leaflet.Map {
  const box = document.createElement('div');
  Object.assign(box.style, fill, { background: '#F7F7F7' });
  const map = library.map(box, {
    center: [39, 35],
    zoom: 5,
    zoomSnap: 0,
    trackResize: false,
    zoomControl: false,
    attributionControl: false,
    dragging: isMovable,
    touchZoom: isMovable,
    scrollWheelZoom: isMovable,
    doubleClickZoom: isMovable,
    keyboard: isMovable,
  });
  library.tileLayer(groundUrl, { maxZoom: 20 }).on('tileload', closeSeam).addTo(map);
  return map;
}

/** Between zoom steps, tiles of their own size would let the ground shine through. */
const closeSeam = ({ tile }: { tile: HTMLElement }) =>
  void Object.assign(tile.style, { width: '257px', height: '257px', mixBlendMode: 'normal' });

export function MapMarker({
  position: { latitude, longitude },
  picture,
  isOnTop = false,
  onPress,
  accessibilityLabel = '',
}: MapMarkerProps) {
  const { map, library } = useContext(MapContext);
  const press = useEffectEvent(() => onPress?.());
  const isPressable = onPress !== undefined;

  useEffect(() => {
    if (!map || !library || typeof picture === 'number') return;
    const { uri = '', width = 0, height = 0 } = picture;
    const image = Object.assign(new Image(width, height), { src: uri, alt: accessibilityLabel });
    const mark = library.marker([latitude, longitude], {
      icon: library.divIcon({
        html: image,
        className: '',
        iconSize: [width, height],
        iconAnchor: [width / 2, height],
      }),
      zIndexOffset: isOnTop ? 1000 : 0,
      interactive: isPressable,
      keyboard: isPressable,
    });
    mark.on('click', () => press()).addTo(map);
    return () => void mark.remove();
  }, [map, library, picture, latitude, longitude, accessibilityLabel, isOnTop, isPressable]);

  return null;
}

function UserLocation() {
  const { map, library } = useContext(MapContext);

  useEffect(() => {
    if (!map || !library) return;
    const dot = library.circleMarker([0, 0], {
      radius: 8,
      color: 'white',
      fillColor: '#1A73E8',
      fillOpacity: 1,
      interactive: false,
    });
    let isGone = false;
    readPosition().then(
      ({ latitude, longitude }) => {
        if (!isGone) dot.setLatLng([latitude, longitude]).addTo(map);
      },
      () => undefined,
    );
    return () => {
      isGone = true;
      dot.remove();
    };
  }, [map, library]);

  return null;
}

const boundsOf = ({
  latitude,
  longitude,
  latitudeDelta,
  longitudeDelta,
}: MapRegion): Leaflet.LatLngBoundsLiteral => [
  [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
  [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
];

function regionOf(map: Leaflet.Map): MapRegion {
  const bounds = map.getBounds();
  const { lat, lng } = map.getCenter();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

const fill = { width: '100%', height: '100%', zIndex: 0 };
