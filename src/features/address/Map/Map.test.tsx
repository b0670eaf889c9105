import { act, fireEvent, screen } from '@testing-library/react';
import { createRef } from 'react';

import type { Store } from '#/features/discovery/data/store';
import type { MapHandle } from '#/platform/MapView.types';

import type { MapRegion } from '#/platform/position.types';
import { connectAsGuest } from '#test/connect';
import { standAt } from '#test/phone';
import { KIZILAY } from '#test/places';
import { renderWithApp } from '#test/render';
import { Map } from './Map';

const KAVAKLIDERE = { latitude: 39.9062, longitude: 32.8606 };
const SPAN = { latitudeDelta: 0.01, longitudeDelta: 0.01 };

/** Where the marker stands in the map's window, in points. */
const place = () => {
  const pane = document.querySelector<HTMLElement>('.leaflet-map-pane')!;
  const marker = screen.getByRole('button', { name: 'Tombul Burger' });
  return [pane, marker].map(({ style }) => `${style.left} ${style.top}`).join(' + ');
};

/** Two quick taps in the upper left corner: the map comes nearer there. */
function tapTwice() {
  const map = document.querySelector('.leaflet-container')!;
  fireEvent(map, new MouseEvent('pointerdown'));
  fireEvent.doubleClick(map, { clientX: 0, clientY: 0 });
}

beforeEach(() => {
  jest.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(390);
  jest.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(390);
  connectAsGuest();
  standAt(undefined, 'denied');
});

afterEach(() => jest.restoreAllMocks());

it('tells moves by hand alone, and stays where a hand has left it until another place comes', async () => {
  const moved = jest.fn<void, [MapRegion]>();
  const selected = jest.fn();
  const handle = createRef<MapHandle>();
  const store = { id: '1', name: 'Tombul Burger', ...KIZILAY } as Store;
  const map = (region: object) => (
    <Map
      ref={handle}
      region={{ ...KIZILAY, ...region }}
      markerData={[store]}
      onChangeSelectedStore={selected}
      onRegionChangeComplete={moved}
    />
  );
  const { rerender } = renderWithApp(map(SPAN));
  await screen.findByRole('button', { name: 'Tombul Burger' });
  const start = place();

  act(() => handle.current?.animateToRegion({ ...KAVAKLIDERE, ...SPAN }));
  expect(place()).not.toBe(start);
  expect(moved).not.toHaveBeenCalled();

  tapTwice();
  expect(moved).toHaveBeenCalledTimes(1);
  const [region] = moved.mock.calls[0]!;
  expect(region.latitude).toBeGreaterThan(KAVAKLIDERE.latitude + 0.001);
  expect(region.longitude).toBeLessThan(KAVAKLIDERE.longitude - 0.001);

  const left = place();
  rerender(map(SPAN));
  expect(place()).toBe(left);
  rerender(map(KAVAKLIDERE));
  expect(place()).not.toBe(left);
  expect(moved).toHaveBeenCalledTimes(1);
});
