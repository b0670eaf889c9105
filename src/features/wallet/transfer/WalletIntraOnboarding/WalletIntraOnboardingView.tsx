import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { useWindowSize } from '#/platform/windowSize';
import { Button } from '#/ui/Button/Button';
import { Illustration } from '#/ui/Icon/Illustration';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

const MARGINS = 65;

export function WalletIntraOnboardingView({
  handlePressContinue,
}: {
  handlePressContinue: () => void;
}) {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const width = useWindowSize().width - MARGINS;
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      <Illustration source="contact" style={{ width, height: width }} />
      <CustomText typography="Title1" weight="bold" color="BW-white" textAlign="center">
        {t('wallet.intraOnboarding.title')}
      </CustomText>
      <CustomText typography="Headline2I" color="BW-white" textAlign="center">
        {t('wallet.intraOnboarding.description')}
      </CustomText>
      <Button
        size="large"
        color="BW-white"
        textColor="brand-red"
        text={t('wallet.intraOnboarding.continue')}
        onPress={handlePressContinue}
        style={styles.button}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['brand-red'] },
  content: { flexGrow: 1, alignItems: 'center', gap: 16, paddingHorizontal: 24 },
  button: { width: 220, marginTop: 'auto' },
});
