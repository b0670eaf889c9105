import { StyleSheet, View } from 'react-native';

import { BrandStoreStatus } from '#/features/discovery/data/store';
import { useTranslate } from '#/i18n/translate';
import { getFormattedDate } from '#/services/format/date';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Button } from '#/ui/Button/Button';
import { Picture } from '#/ui/Picture/Picture';
import { CustomText } from '#/ui/Text/Text';

import type { StoreDetail } from '../data/storeDetail';

/** Says that a restaurant is closed, when it opens, and whether it takes orders for later. */
export function PassiveStoreInfo({ restaurantDetail }: { restaurantDetail: StoreDetail }) {
  const translate = useTranslate();
  const { status, companyInfo, workingHoursList } = restaurantDetail;
  const opening = workingHoursList?.[1]?.openingDate;
  const openingText = opening && getFormattedDate(opening);

  return (
    <View style={styles.sheet}>
      {companyInfo?.logo ? (
        <Picture uri={companyInfo.logo} fit="contain" style={styles.logo} />
      ) : null}
      <CustomText typography="Headline1" weight="bold" color="BW-jet" textAlign="center">
        {translate('restaurantDetail.closedModalTitle')}
      </CustomText>
      {status === BrandStoreStatus.PassiveForScheduledOrder && (
        <CustomText
          typography="Subtitle1"
          color="BW-stone"
          textAlign="center"
          style={styles.scheduled}
        >
          <CustomText weight="bold" color="BW-jet">
            {translate('restaurantDetail.scheduledDateTitle')}
          </CustomText>{' '}
          {translate('restaurantDetail.scheduledDateDescription')}
        </CustomText>
      )}
      {openingText && (
        <View style={styles.opening}>
          <CustomText typography="Subtitle1" weight="bold" color="BW-jet" textAlign="center">
            {translate('restaurantDetail.closedOpenTimeTitle')}
          </CustomText>
          <CustomText typography="Subtitle1" color="BW-stone" textAlign="center">
            {openingText}
          </CustomText>
        </View>
      )}
      <Button
        size="large"
        text={translate('restaurantDetail.continue')}
        onPress={CustomBottomSheet.hide}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16 },
  logo: { width: 55, height: 41, alignSelf: 'center', marginBottom: 24 },
  scheduled: { marginTop: 8 },
  opening: { marginTop: 18 },
  button: { marginTop: 24 },
});
