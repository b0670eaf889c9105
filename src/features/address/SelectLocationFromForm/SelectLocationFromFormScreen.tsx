import { useState } from 'react';

import { fullstoryInfoLog } from '#/analytics/fullstory';
import { useScreen } from '#/ui/Screen/useScreen';

import { placeRows } from '../AddressForm/placeRows';
import { useGetCityQuery, useGetDistrictsQuery, useGetNeightbourhoodQuery } from '../data/cities';
import { SelectLocationFromFormView } from './SelectLocationFromFormView';

const NONE = -1;

/** Names a place in place of showing it on the map, which then opens there. */
export function SelectLocationFromFormScreen() {
  const { navigation } = useScreen<'SelectLocationFromForm'>();
  const [chosen, setChosen] = useState({ city: NONE, district: NONE, neighborhood: NONE });
  const cityQuery = useGetCityQuery();
  const { data: cities = [] } = cityQuery;
  const city = cities[chosen.city];
  const districtQuery = useGetDistrictsQuery(city?.uavt);
  const { data: districts = [] } = districtQuery;
  const district = districts[chosen.district];
  const neighborhoodQuery = useGetNeightbourhoodQuery(district?.uavt);
  const { data: neighborhoods = [] } = neighborhoodQuery;
  const neighborhood = neighborhoods[chosen.neighborhood];

  const goOn = () => {
    const latitude = neighborhood?.latitude || district?.latitude || city?.latitude;
    const longitude = neighborhood?.longitude || district?.longitude || city?.longitude;
    const selected = {
      selectedCoordinate: { latitude, longitude },
      selectedCity: city,
      selectedDistrict: district,
      selectedNeighborhood: neighborhood,
      city: cities,
      district: districts,
      neighborhood: neighborhoods,
    };
    fullstoryInfoLog(
      `SelectLocationFromFormScreen sayfası açıldı ve Devam Et butonu ile ilerlendi ${JSON.stringify(selected)}`,
    );
    // What the map was opened with still holds.
    navigation.navigate(
      'SelectAddressFromMap',
      { latitude, longitude, searchTitle: '' },
      { merge: true },
    );
  };

  return (
    <SelectLocationFromFormView
      city={placeRows(cityQuery, byId)}
      district={placeRows(districtQuery, byId)}
      neighborhood={placeRows(neighborhoodQuery, byId)}
      selectedCityIndex={chosen.city}
      selectedDistrictIndex={chosen.district}
      selectedNeighborhoodIndex={chosen.neighborhood}
      onChangeCity={(index) => setChosen({ city: index, district: NONE, neighborhood: NONE })}
      onChangeDistrict={(index) => setChosen({ ...chosen, district: index, neighborhood: NONE })}
      onChangeNeighborhood={(index) => setChosen({ ...chosen, neighborhood: index })}
      onPressContinue={goOn}
    />
  );
}

const byId = ({ id, name }: { id: number; name: string }) => ({ title: name, value: id });
