import { StyleSheet, View } from 'react-native';

import { BrandStoreStatus } from '#/features/discovery/data/store';
import { useTranslate } from '#/i18n/translate';
import { getFormattedDate } from '#/services/format/date';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Button } from '#/ui/Button/Button';
import { Picture } from '#/ui/Picture/Picture';
import { Body, CustomText, Label, Title } from '#/ui/Text/Text';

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
      <Title textAlign="center">{translate('restaurantDetail.closedModalTitle')}</Title>
      {status === BrandStoreStatus.PassiveForScheduledOrder && (
        <Body textAlign="center" style={styles.scheduled}>
          <CustomText weight="bold" color="BW-jet">
            {translate('restaurantDetail.scheduledDateTitle')}
          </CustomText>{' '}
          {translate('restaurantDetail.scheduledDateDescription')}
        </Body>
      )}
      {openingText && (
        <View style={styles.opening}>
          <Label textAlign="center">{translate('restaurantDetail.closedOpenTimeTitle')}</Label>
          <Body textAlign="center">{openingText}</Body>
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
