import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';

import { styles } from './styles';

/** What people without a wallet see in its place. */
export function WalletActivation() {
  const translate = useTranslate();
  return (
    <>
      <CustomText typography="Headline2" weight="bold" color="BW-jet" style={styles.sheetTitle}>
        {translate('orderDetail.veskoparaEarning.bottomSheetTitle')}
      </CustomText>
      <View style={styles.walletCard}>
        <Icon source="veskopay" color="brand-red" />
        <CustomText typography="Subtitle1" weight="medium" color="BW-jet">
          {translate('veskopay')}
        </CustomText>
      </View>
    </>
  );
}
