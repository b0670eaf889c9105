import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { Emblem } from '#/ui/Icon/Emblem';
import { Body, Heading, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { WalletRoutes } from '../../routes';
import { WalletAnnouncement } from '../WalletAnnouncement/WalletAnnouncement';

export function WalletResultView({
  icon,
  resultTitle,
  sentAmount,
  resultText,
  hasInfo,
  buttonText,
  onButtonPress,
  secondaryButtonText,
  onSecondaryButtonPress,
}: WalletRoutes['WalletResult']) {
  const translate = useTranslate();
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.result}>
          {icon && <Emblem source={icon} />}
          {resultTitle && <Title textAlign="center">{resultTitle}</Title>}
          {sentAmount && <Heading textAlign="center">{sentAmount}</Heading>}
          {resultText && <Body textAlign="center">{resultText}</Body>}
        </View>
        {hasInfo && (
          <WalletAnnouncement type="info" message={translate('common.paymentErrorInfo')} />
        )}
      </ScrollView>
      {buttonText && (
        <MainButton
          text={buttonText}
          onPress={onButtonPress}
          second={
            secondaryButtonText
              ? { text: secondaryButtonText, onPress: onSecondaryButtonPress }
              : undefined
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-pearl'] },
  content: { gap: 16, padding: 16 },
  result: {
    alignItems: 'center',
    gap: 12,
    padding: 24,
    borderRadius: 12,
    backgroundColor: colors['BW-white'],
  },
});
