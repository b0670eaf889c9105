import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { CustomText, Label } from '#/ui/Text/Text';
import { Touchable } from '#/ui/Touchable/Touchable';

import { useAddressPress } from './useAddressPress';

interface AddressProps {
  /** The small line, then the large one. */
  addressHeader?: string;
  addressTitle?: string;
  /** Heads the page on which a place is picked. */
  title?: string;
  /** Where picking a place leads back to. */
  fromScreen?: string;
  isRefresh?: boolean;
}

/** The button in the header that tells for which place the user orders, and changes it. */
export function Address({
  addressHeader,
  addressTitle,
  title,
  fromScreen,
  isRefresh = false,
}: AddressProps) {
  const translate = useTranslate();
  const onPress = useAddressPress({ title, fromScreen });

  return (
    <Touchable onPress={onPress} style={styles.row} testID="header-address">
      <Icon source="map_point_wave" color="BW-white" />
      <View style={styles.texts}>
        <CustomText typography="Caption2" color="BW-white" numberOfLines={1}>
          {addressHeader}
        </CustomText>
        <Row gap={4}>
          <Label color="BW-white" numberOfLines={1} style={styles.title}>
            {addressTitle ?? translate('header.addressDescription')}
          </Label>
          <Icon source={isRefresh ? 'refresh' : 'alt_arrow_down'} color="BW-white" size={16} />
        </Row>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flexShrink: 1 },
  title: { flexShrink: 1 },
});
