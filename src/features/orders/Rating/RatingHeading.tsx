import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';

import { cardStyles } from '../OrderCards/cardStyles';

export function RatingHeading() {
  const t = useTranslate();
  return (
    <View style={cardStyles.row}>
      <Icon source="star_filled" color="orange-3star" />
      <CustomText typography="Headline1" weight="bold" color="BW-jet" role="heading">
        {t('orderRate.rateTitle')}
      </CustomText>
    </View>
  );
}
