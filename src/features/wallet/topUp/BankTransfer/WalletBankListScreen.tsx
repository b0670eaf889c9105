import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useWindowSize } from '#/platform/windowSize';
import { Picture } from '#/ui/Picture/Picture';
import { QueryView } from '#/ui/Query/QueryView';
import { useScreen } from '#/ui/Screen/useScreen';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { type TenantBank, useBankListQuery } from '../../data/bankTransfer';
import { bankSelectedEvent, bankSelectionViewEvent } from '../fundingEvents';

const PAGE = 'BankList';

/** The banks to which people can send money for their wallet. */
export function WalletBankListScreen() {
  const t = useTranslate();
  const { navigation } = useScreen<'WalletBankList'>();
  const banks = useBankListQuery();
  useOnOpen(() => bankSelectionViewEvent({ page: PAGE }));

  const open = (bankDetail: TenantBank) => {
    bankSelectedEvent({ page: PAGE, bankName: bankDetail.bankName });
    navigation.navigate('WalletBankDetail', { bankDetail });
  };
  return (
    <QueryView query={banks}>
      {({ results }) => (
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <Heading>{t('wallet.bankList.selectBank')}</Heading>
          <Body>{t('wallet.bankList.selectBankInfo')}</Body>
          <View style={styles.grid}>
            {results.map((bank) => (
              <Bank key={bank.id} bank={bank} onPress={() => open(bank)} />
            ))}
          </View>
        </ScrollView>
      )}
    </QueryView>
  );
}

function Bank({ bank, onPress }: { bank: TenantBank; onPress: () => void }) {
  const { width: window } = useWindowSize();
  const width = window / 2 - 24;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={bank.bankName}
      onPress={onPress}
      style={[styles.bank, { width, height: 0.488 * width }]}
    >
      <Picture uri={bank.logoUrl} fit="contain" style={styles.logo} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, padding: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  bank: { padding: 12, ...frame, borderColor: colors['BW-disable'] },
  logo: { flex: 1 },
});
