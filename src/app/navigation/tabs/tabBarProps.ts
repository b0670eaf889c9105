import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

import type { TabParameters } from '../routeParameters';

export type TabBarProps = Pick<BottomTabBarProps, 'state' | 'navigation'>;

/** Every tab starts with these parameters. */
export const isTab = (params?: object): params is TabParameters =>
  params !== undefined && 'label' in params;
