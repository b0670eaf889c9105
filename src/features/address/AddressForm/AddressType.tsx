import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import type { Form } from '#/ui/Form/useForm';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

import { addressTypeSelectedEventForFirebase } from '../formEvents';
import type { AddressFormValues } from '../rules/addressForm';
import { choiceTypeParseNumber } from '../rules/addressTypes';

const OFFERED = ['house', 'job', 'away'] as const;

/** What kind of place the address is. */
export function AddressType({ form }: { form: Form<AddressFormValues> }) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  return (
    <View style={styles.row} accessibilityRole="radiogroup">
      {OFFERED.map((type) => {
        const isSelected = form.values.type === choiceTypeParseNumber(type);
        const choose = () => {
          form.set({ type: choiceTypeParseNumber(type) });
          addressTypeSelectedEventForFirebase(merchant, isLoggedIn, type);
        };
        return (
          <Touchable
            key={type}
            onPress={choose}
            hitSlop={0}
            accessibilityRole="radio"
            aria-checked={isSelected}
            style={[styles.tile, isSelected && styles.selected]}
          >
            <Icon source={type} />
            <CustomText
              typography="Subtitle1"
              weight="medium"
              color={isSelected ? 'green-seafoam-type' : 'BW-smoke'}
            >
              {translate(`choice.${type}`)}
            </CustomText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    ...frame,
    backgroundColor: colors['BW-white'],
  },
  selected: {
    borderColor: colors['green-seafoam'],
    backgroundColor: colors['green-seafoam-light'],
  },
});
