import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { RootStackParamList, RouteName } from '#/app/navigation/routeParameters';

/** What a screen of the root stack was opened with, and its way to the others. */
export function useScreen<Name extends RouteName>() {
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParamList, Name>>();
  const { params } = useRoute<RouteProp<RootStackParamList, Name>>();
  return { navigation, params: (params ?? {}) as NonNullable<RootStackParamList[Name]> };
}
