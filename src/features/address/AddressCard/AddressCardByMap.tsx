import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Body, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { Position } from '#/platform/position.types';
import { Map } from '../Map/Map';
import { AddressFrame } from './AddressFrame';

interface AddressCardByMapProps {
  openAddress: string;
  selected?: boolean;
  location: Position;
  onPressAddress: () => void;
  onPressEditButton: () => void;
}

/** The place where the phone is, as an address to choose. */
export function AddressCardByMap({
  openAddress,
  selected = false,
  location,
  ...presses
}: AddressCardByMapProps) {
  const translate = useTranslate();
  const name = translate('common.currentLocation');
  return (
    <AddressFrame
      {...presses}
      name={name}
      selected={selected}
      bottom={
        // For fingers alone: the texts above say the same and do the same.
        <Touchable onPress={presses.onPressAddress} aria-hidden focusable={false}>
          <View
            style={[
              styles.map,
              { borderColor: colors[selected ? 'green-seafoam-dark' : 'BW-lilia'] },
            ]}
          >
            <Map region={location} enabled={false} isShowMarkerInfo={false} isShowsUserLocation />
          </View>
        </Touchable>
      }
    >
      <Label>{name}</Label>
      <Body>{openAddress}</Body>
    </AddressFrame>
  );
}

const styles = StyleSheet.create({
  map: {
    height: 80,
    marginHorizontal: 16,
    marginBottom: 16,
    borderWidth: 1,
    borderRadius: 8,
    overflow: 'hidden',
  },
});
