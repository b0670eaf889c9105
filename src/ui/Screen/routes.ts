import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { TextKey } from '#/i18n/translate';

import type { HeaderParams } from '../Header/headerParams';

/** All that the app knows of a screen. Its path, where it has one, stands with the other links. */
interface RouteEntry {
  screen: ComponentType;
  /** The header's title. */
  title?: TextKey;
  /** What the route starts with beneath the parameters that it is opened with. */
  params?: HeaderParams & { isFromTheCartScreen?: boolean };
  options?: NativeStackNavigationOptions;
  /**
   * False where people neither type nor read card numbers, codes or money matters. Of all other pages no picture leaves
   * the phone, recordings leave them out, and nothing interrupts them.
   */
  isPrivate?: false;
}

/** One entry for each route that a feature has parameters for. */
export type RouteEntries<Routes> = { [Name in keyof Routes]: RouteEntry };

/** A route that takes nothing but what shapes the header. */
export type HeaderAlone = object;

/** What a link gives arrives as text. */
export type FlagOrText = boolean | string;
export type IdOrText = number | string;

export const noHeader: NativeStackNavigationOptions = { headerShown: false };
export const noSwipeBack: NativeStackNavigationOptions = { gestureEnabled: false };
export const fromBottom: NativeStackNavigationOptions = { animation: 'slide_from_bottom' };
export const fastFromBottom: NativeStackNavigationOptions = {
  ...fromBottom,
  animationDuration: 150,
};
