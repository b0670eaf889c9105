import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

/** What take-away customers are called by. */
export function QueueNumber({ number }: { number: string | number }) {
  const t = useTranslate();
  return (
    <View style={styles.pill}>
      <CustomText typography="Subtitle1" weight="bold" color="BW-white">
        {`${t('orderDetail.orderNumber')} ${number}`}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: colors['brand-blue'],
  },
});
