/** The app's palette. Components take a colour by its name and look it up where they draw it. */
export const colors = {
  'brand-red': '#E91D34',
  'brand-red-dark10': '#D21A2F',
  'brand-red-light10': '#EB3448',
  'red-chilipepper': '#E00000',
  'red-firetruck': '#FDE8EB',
  'red-firetruck-dark': '#FBD2D6',
  'brand-blue': '#08ADEF',
  'brand-blue-dark10': '#079CD7',
  'brand-blue-light10': '#21B5F1',
  'blue-ocean': '#1A73E8',
  'blue-sonic-type': '#3788BD',
  'blue-sonic-dark': '#95CDF2',
  'blue-sonic': '#DCEEFB',
  'BW-white': '#FFFFFF',
  'BW-black': '#000000',
  'BW-jet': '#333333',
  'BW-stone': '#666666',
  'BW-smoke': '#999999',
  'BW-disable': '#DDDDDD',
  'BW-lilia': '#F2F2F2',
  'BW-pearl': '#F7F7F7',
  'BW-coalgray80': 'rgba(0, 0, 0, 0.8)',
  'green-seafoam': '#BAECA9',
  'green-seafoam-type': '#327D17',
  'green-seafoam-dark': '#98E37D',
  'green-seafoam-light': '#EEFAE9',
  'green-5star': '#26DF00',
  'green-4star': '#3EF900',
  'green-dark': '#0F6924',
  'orange-valencia-type': '#D97500',
  'orange-valencia-dark': '#F9CD99',
  'orange-valencia-light': '#FCE6CC',
  'orange-3star': '#FFBD1C',
  'orange-2onestar': '#FF8A30',
  'BS-grey': '#EEEEEE',
  transparent: 'transparent',
  'BW-white-50': 'rgba(255, 255, 255, 0.5)',
  'near-white-cyan': '#FCFFFF',
  'near-white-green': '#F4FFF5',
} as const;

export type ColorName = keyof typeof colors;

/**
 * The colour of an order's or a sales channel's own channel, whatever look the app has at the moment.
 * Other channels have none, so that what is drawn with it keeps its usual colour.
 */
export function colorSelector(salesChannelCode = 'Delivery'): ColorName | undefined {
  if (salesChannelCode === 'Delivery') return 'brand-red';
  if (salesChannelCode === 'Pickup') return 'brand-blue';
  return undefined;
}
