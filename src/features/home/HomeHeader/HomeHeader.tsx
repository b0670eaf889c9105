import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  filterKeys,
  FromScreenEnum,
  writeFilter,
} from '#/features/discovery/data/restaurantFilter';
import { filterIconClickEvent } from '#/features/discovery/events';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { BackButton } from '#/ui/Header/BackButton';
import { Bottom } from '#/ui/Header/Bottom';
import { headerLook, slotWeights } from '#/ui/Header/headerLook';
import { useStyles } from '#/ui/Header/styles';
import { useGoBack } from '#/ui/Header/useGoBack';
import { useStatusBar } from '#/ui/Header/useStatusBar';
import { useTheme } from '#/ui/theme/ThemeProvider';

import { searchBarClickEvent } from '../pageEvents';
import { HeaderTop } from './HeaderTop';

const PAGE = 'Home Page';

/** The place, the way to the search, and the filter, in the channel's colour. */
export function HomeHeader() {
  const navigation = useNavigation();
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { themeColor } = useTheme();
  const { top } = useSafeAreaInsets();
  const look = headerLook(false, themeColor);
  const styles = useStyles({ ...look, ...slotWeights({}), centered: true, topInset: top });
  const goBack = useGoBack();
  useStatusBar(false);

  const openSearch = () => {
    searchBarClickEvent(merchant);
    writeFilter(filterKeys.SearchRestaurant, {});
    navigation.navigate('SearchRestaurant');
  };

  const openFilter = () => {
    filterIconClickEvent(merchant, PAGE);
    navigation.navigate('Filter', { fromScreen: FromScreenEnum.Home });
  };

  return (
    <View style={styles.bar}>
      <HeaderTop
        left={<BackButton color={look.iconColor} onPress={goBack} />}
        title={merchant === MerchantEnum.Delivery ? 'header.name.delivery' : 'header.name.pickup'}
        isRefresh={merchant === MerchantEnum.Pickup}
        page={PAGE}
      />
      <Bottom
        isBottomSearch
        bottomSearchText={translate('home-header.whatWouldLikeToEat')}
        onPressBottomSearch={openSearch}
        bottomRightActions={[
          { source: 'filter', accessibilityLabel: translate('filter.title'), onPress: openFilter },
        ]}
        iconColor={look.iconColor}
        styles={styles}
      />
    </View>
  );
}
