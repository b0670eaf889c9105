import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Badge } from '#/ui/Badge/Badge';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, Caption, Label } from '#/ui/Text/Text';

import type { UserAddress } from '../data/userAddress';
import { numberTypeParseChoice } from '../rules/addressTypes';
import { AddressFrame } from './AddressFrame';

interface AddressCardProps extends Pick<
  UserAddress,
  'name' | 'openAddress' | 'type' | 'selected' | 'isStandIn' | 'forceAddressUpdate'
> {
  onPressAddress: () => void;
  onPressEditButton: () => void;
}

/**
 * A saved address. One that has to be verified says so, and in red where orders go there. One that only stands in for
 * an address that is gone was chosen by nobody.
 */
export function AddressCard({
  name = '',
  openAddress,
  type,
  selected: isActive = false,
  isStandIn = false,
  forceAddressUpdate = false,
  ...presses
}: AddressCardProps) {
  const translate = useTranslate();
  const selected = isActive && !isStandIn;
  return (
    <View style={styles.card}>
      <AddressFrame {...presses} name={name} selected={selected} isUnverified={forceAddressUpdate}>
        <Row gap={8} style={styles.title}>
          <Row gap={8} style={styles.sign}>
            <Icon source={numberTypeParseChoice(type)} />
            <Label numberOfLines={1} style={styles.name}>
              {name}
            </Label>
          </Row>
          {forceAddressUpdate && <Badge label={translate('address.verifiyAddress2')} />}
        </Row>
        <Body>{openAddress}</Body>
      </AddressFrame>
      {selected && forceAddressUpdate && (
        <Caption color="brand-red">{translate('address.unverifiedAddress.description')}</Caption>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4 },
  // On narrow phones the badge goes below the name.
  title: { flexWrap: 'wrap' },
  sign: { maxWidth: '100%' },
  name: { flexShrink: 1 },
});
