import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useWindowSize } from '#/platform/windowSize';
import { Icon } from '#/ui/Icon/Icon';
import { useScreen } from '#/ui/Screen/useScreen';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

const MARGIN = 20;

/** A saved bank card. Nothing on it could pay. */
export function WalletCardDetailsScreen() {
  const t = useTranslate();
  const { params } = useScreen<'WalletCardDetails'>();
  const { width } = useWindowSize();
  return (
    <View style={styles.page}>
      <View style={[styles.card, { height: 0.56 * (width - 2 * MARGIN) }]}>
        <View style={styles.texts}>
          <CustomText typography="Headline2" weight="bold" color="BW-jet">
            {params.cardName}
          </CustomText>
          <CustomText typography="Subtitle1" color="BW-jet">
            {params.cardNumber}
          </CustomText>
          <View style={styles.line}>
            <CustomText typography="Subtitle1" color="BW-jet">
              {`${t('card.skt')}: **/**`}
            </CustomText>
            <CustomText typography="Subtitle1" color="BW-jet">
              {`${t('card.cvv')}: ***`}
            </CustomText>
          </View>
        </View>
        <Icon source="card_radio_waves" size={styles.waves} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: MARGIN, backgroundColor: colors['BW-white'] },
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 20,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors['BW-disable'],
    backgroundColor: colors['BW-pearl'],
  },
  texts: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', gap: 24 },
  waves: { width: 19, height: 24 },
});
