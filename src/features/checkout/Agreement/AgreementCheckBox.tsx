import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAddress } from '#/features/address/useAddress';
import { useProfile } from '#/features/auth/data/profile';
import type { Cart } from '#/features/basket/data/cart';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Card } from '#/ui/Card/Card';
import { CheckBox } from '#/ui/CheckBox/CheckBox';
import { behindVeil } from '#/ui/Loading/veil';
import { Caption, CustomText } from '#/ui/Text/Text';
import { Toast } from '#/ui/Toast/Toast';

import {
  agreementState,
  setAgreementState,
  useAgreementState,
  useGetAgreement,
} from '../data/agreement';
import { agreementRequest } from '../rules/agreementRequest';
import { useSelectPaymentMethod } from '../usePaymentMethod';

const INFORMATION = 'mv-information-form';
const CONTRACT = 'mv-sales-contract';

/** The contracts of a distance sale, which people accept before they order packaged products. */
export function AgreementCheckBox({ cart }: { cart: Cart }) {
  const translate = useTranslate();
  const isDelivery = useGetMerchant() === MerchantEnum.Delivery;
  const profile = useProfile();
  const { deliveryAddressData } = useAddress();
  const methods = useSelectPaymentMethod();
  const { checked = false, isScrollEnd = false, isAgreementAppear } = useAgreementState() ?? {};

  const hasPackaged = cart.cart?.items?.some(({ isPackagedProduct }) => isPackagedProduct) === true;
  const isNeeded = hasPackaged && methods !== undefined;
  const address = isDelivery ? deliveryAddressData?.openAddress : undefined;
  const { data, refetch } = useGetAgreement(
    agreementRequest({ cart, methods, profile, address }),
    isNeeded,
  );

  useEffect(() => {
    if (isAgreementAppear === isNeeded) return;
    agreementState.change((now) => ({ ...now, isAgreementAppear: isNeeded }));
  }, [isAgreementAppear, isNeeded]);
  useEffect(() => () => setAgreementState(null), []);

  const tick = (isTicked: boolean) =>
    agreementState.change((now) => ({
      ...now,
      isAgreementAppear: true,
      checked: isTicked,
      isScrollEnd: false,
    }));

  /** What could not be had at first is asked for again. Nobody agrees to an empty page. */
  const show = async (code: string) => {
    const { contracts } = data ?? (await behindVeil(() => refetch())).data ?? {};
    const contract = contracts?.find(({ title }) => title === code);
    if (contract) CustomBottomSheet.show({ htmlContent: contract.description });
    else Toast.show({ text: translate('checkout.error.unkown') });
  };
  const link = (text: string, code: string) => (
    <CustomText
      weight="bold"
      decoration="underline"
      accessibilityRole="link"
      onPress={() => void show(code)}
    >
      {text}
    </CustomText>
  );

  if (!isNeeded) return null;
  const [information, contract] = [
    translate('checkout.agreement.part1'),
    translate('checkout.agreement.part3'),
  ];
  return (
    <Card style={styles.row}>
      <CheckBox
        accessibilityLabel={`${information}, ${contract}`}
        checked={checked}
        onChange={tick}
      />
      <View style={styles.texts}>
        <Caption color="BW-jet">
          {link(information, INFORMATION)}
          {translate('checkout.agreement.part2')}
          {link(contract, CONTRACT)}
          {translate('checkout.agreement.part4')}
        </Caption>
        {isScrollEnd && !checked && (
          <Caption color="red-chilipepper">{translate('checkout.agreement.note')}</Caption>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 4 },
});
