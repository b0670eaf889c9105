import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { linePrice } from '#/services/format/money';
import { Emblem } from '#/ui/Icon/Emblem';
import { Body, CustomText, Title } from '#/ui/Text/Text';

/** Says that the till has the order, and the money that the wallet has paid. */
export function OrderHeader({ amount }: { amount?: number }) {
  const t = useTranslate();
  return (
    <View style={styles.header}>
      <Emblem source="check_round" color="green-seafoam-type" size={56} ground="success_bg" />
      <Title textAlign="center">{`🚀  ${t('wallet.qr.order.complate')}`}</Title>
      <Body color="BW-jet" textAlign="center">
        {amount === undefined ? (
          t('wallet.qr.order.complate.follow')
        ) : (
          <>
            <CustomText weight="bold" color="brand-red">
              {`${linePrice(amount)} `}
            </CustomText>
            {t('wallet.qr.order.complate.description')}
          </>
        )}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 12 },
});
