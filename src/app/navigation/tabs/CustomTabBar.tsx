import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { styles } from './styles';
import { isTab, type TabBarProps } from './tabBarProps';
import { TabItem } from './TabItem';
import { useTabFigures } from './useTabFigures';
import { useTabPress } from './useTabPress';

/** The bar of the main tabs and of the wallet's. */
export function CustomTabBar({ state, navigation }: TabBarProps) {
  const { bottom } = useSafeAreaInsets();
  const { badges, basketTotal } = useTabFigures();
  const press = useTabPress({ state, navigation });

  return (
    <View role="menubar" style={[styles.bar, { paddingBottom: bottom }]}>
      {state.routes.map(
        (route, index) =>
          isTab(route.params) && (
            <TabItem
              key={route.key}
              {...route.params}
              isFocused={index === state.index}
              badge={route.params.badgeCount ?? badges[route.params.label]}
              caption={route.params.label === 'basket' ? basketTotal : undefined}
              onPress={() => press(index)}
            />
          ),
      )}
    </View>
  );
}
