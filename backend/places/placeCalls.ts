import { call, refuse } from '../core/call';
import type { Fields } from '../core/fields';
import { positionFrom } from './distance';
import { citiesOf, countiesOf, neighbourhoodsOf, placeAt, searchPlaces } from './places';

const USER = 'mv/user/api/v1';

export const placeCalls = [
  call('GET', `${USER}/device-address/cities`, 'guest', () => citiesOf()),

  call('GET', `${USER}/device-address/counties`, 'guest', ({ query }) =>
    countiesOf(query.number('cityId')),
  ),

  call('GET', `${USER}/device-address/neighbourhoods`, 'guest', ({ query }) =>
    neighbourhoodsOf(query.number('countyId')),
  ),

  call('POST', `${USER}/Basarsoft/ReverseGeoCode`, 'guest', ({ body }) => placeOf(body)),

  call('GET', `${USER}/basarsoft/basic-reverse-geo-code`, 'guest', ({ query }) => {
    const place = placeOf(query);
    if (!place) return undefined;
    const { cityName, countyName, neighbourhoodName } = place;
    return { cityName, countyName, neighbourhoodName };
  }),

  call('POST', `${USER}/Basarsoft/AutoSuggestionSearch`, 'guest', ({ body }) => ({
    results: searchPlaces(body.text('words')),
  })),
];

function placeOf(request: Fields) {
  const position = positionFrom(request.number('lat'), request.number('lon'));
  return position ? placeAt(position) : refuse(400, 'PositionRequired');
}
