import { act, waitFor } from '@testing-library/react';

import { connectAsGuest } from '#test/connect';
import { standAt } from '#test/phone';
import { KIZILAY } from '#test/places';
import { renderHookWithApp } from '#test/render';

import { locationPermission } from './data/locationPermission';
import { useGeolocation } from './useGeolocation';
import { useLocation } from './useLocation';

const KAVAKLIDERE = { latitude: 39.9062, longitude: 32.8606 };
const GEOCODE = 'mv/user/api/v1/Basarsoft/ReverseGeoCode';

describe('a single look at where the phone is', () => {
  const look = async (withInfo: boolean) => {
    const { result } = renderHookWithApp(useGeolocation);
    return act(() => result.current.getCurrentLocation(withInfo));
  };

  it('names the place when asked to', async () => {
    const backend = connectAsGuest();
    standAt(KIZILAY);
    expect(await look(false)).toEqual({ location: KIZILAY });
    expect(backend.sent).toHaveLength(0);
    expect(await look(true)).toMatchObject({
      location: KIZILAY,
      locationInfo: { neighbourhoodName: 'Kızılay' },
    });
  });

  it('gives what it has when something fails', async () => {
    const backend = connectAsGuest();
    standAt(KIZILAY);
    backend.faults.add({ path: GEOCODE, status: 500 });
    expect(await look(true)).toEqual({ location: KIZILAY });

    standAt(undefined);
    expect(await look(true)).toEqual({});
    expect(backend.sent).toHaveLength(1);
  });
});

describe('a place on the map', () => {
  it('goes with the phone, which has to move both ways', async () => {
    connectAsGuest();
    locationPermission.write(true);
    standAt(KIZILAY);
    const { result } = renderHookWithApp(() => useLocation());
    await waitFor(() => expect(result.current.locationInfo?.neighbourhoodName).toBe('Kızılay'));

    standAt({ ...KIZILAY, longitude: 32.86 });
    await act(() => result.current.getCurrentPosition());
    expect(result.current.location).toMatchObject(KIZILAY);

    standAt(KAVAKLIDERE);
    await act(() => result.current.getCurrentPosition());
    expect(result.current.location).toMatchObject(KAVAKLIDERE);
  });

  it('asks the phone once for all maps of a page', async () => {
    connectAsGuest();
    locationPermission.write(true);
    standAt(KIZILAY);
    const ask = jest.spyOn(navigator.geolocation, 'getCurrentPosition');
    const { result } = renderHookWithApp(() => [useLocation(), useLocation(), useLocation()]);
    await waitFor(() => expect(result.current[2]?.location).toMatchObject(KIZILAY));
    expect(ask).toHaveBeenCalledTimes(1);
  });

  it('stays where its owner puts it when it does not follow', async () => {
    connectAsGuest();
    locationPermission.write(true);
    standAt(KIZILAY);
    const { result } = renderHookWithApp(() => useLocation(false));
    await act(() => result.current.getCurrentPosition());
    expect(result.current.location).toBeUndefined();

    act(() => result.current.setLocation(KAVAKLIDERE));
    await waitFor(() => expect(result.current.locationInfo?.neighbourhoodName).toBe('Kavaklıdere'));
  });
});
