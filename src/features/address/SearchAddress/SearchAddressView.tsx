import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Body, CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { PlaceSuggestion } from '../data/place';
import { insiderMapAddressSearch } from '../events';

interface SearchAddressProps {
  data: PlaceSuggestion[];
  /** Whether the phone may be asked where it is. */
  permission: boolean;
  onPressAddressItem: (place: PlaceSuggestion) => void;
  onPressCurrentPosition: () => void;
}

export function SearchAddress({
  data,
  permission,
  onPressAddressItem,
  onPressCurrentPosition,
}: SearchAddressProps) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      {permission && (
        <Touchable onPress={onPressCurrentPosition} style={styles.row}>
          <Icon source="map_empty" color={themeColor} size={20} />
          <CustomText typography="Subtitle1" weight="medium" color={themeColor}>
            {translate('selectAddressFromMap.useCurrentLocation')}
          </CustomText>
        </Touchable>
      )}
      <Line />
      <FlatList
        data={data}
        renderItem={({ item }) => <PlaceRow place={item} onPress={onPressAddressItem} />}
        // Two places may have the same text, and none has an id.
        keyExtractor={({ latitude, longitude }, index) => `${latitude} ${longitude} ${index}`}
        ItemSeparatorComponent={Line}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

interface PlaceRowProps {
  place: PlaceSuggestion;
  onPress: (place: PlaceSuggestion) => void;
}

function PlaceRow({ place, onPress }: PlaceRowProps) {
  const press = () => {
    onPress(place);
    insiderMapAddressSearch(place.city, place.county, place.neighbourhood);
  };
  return (
    <Touchable onPress={press} hitSlop={0} style={styles.row}>
      <Icon source="map_point" color="BW-stone" />
      <Body color="BW-jet" style={styles.text}>
        {place.address}
      </Body>
    </Touchable>
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  text: { flex: 1 },
  line: { height: 1, backgroundColor: colors['BW-lilia'] },
});
