import { ScrollView, StyleSheet, View } from 'react-native';

import { ChatBot } from '#/features/support/ChatBot';
import { useTranslate } from '#/i18n/translate';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { Emblem } from '#/ui/Icon/Emblem';
import { Icon } from '#/ui/Icon/Icon';
import { Body, Caption, CustomText, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { failureText } from '../rules/failureText';

interface CheckoutFailedViewProps {
  /** The back end's codes. */
  errorText: string[];
  onPressGoCheckout: () => void;
  onPressGoHome: () => void;
}

export function CheckoutFailedView({
  errorText,
  onPressGoCheckout,
  onPressGoHome,
}: CheckoutFailedViewProps) {
  const t = useTranslate();
  return (
    <View style={styles.page}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Emblem source="info_circle" size={24} />
        <Title textAlign="center" accessibilityRole="header">
          {t('checkout.failed.header.title')}
        </Title>
        {errorText.map((reason, index) => (
          <Body key={index} textAlign="center">
            {t(failureText(reason))}
          </Body>
        ))}
        <View style={styles.note}>
          <Icon source="info_circle" color="brand-red" />
          <Caption color="brand-red" style={styles.noteText}>
            {`${t('checkout.failed.header.description')} `}
            <CustomText decoration="underline" weight="bold" onPress={ChatBot.show}>
              {t('checkout.failed.header.important')}
            </CustomText>
          </Caption>
        </View>
      </ScrollView>
      <MainButton
        text={t('checkout.failed.checkout')}
        onPress={onPressGoCheckout}
        second={{ text: t('checkout.failed.home'), onPress: onPressGoHome }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center', gap: 12, padding: 16 },
  note: {
    flexDirection: 'row',
    gap: 8,
    marginTop: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors['red-firetruck'],
  },
  noteText: { flex: 1 },
});
