import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { BottomBar } from '#/ui/BottomBar/BottomBar';
import { Button } from '#/ui/Button/Button';
import { Icon } from '#/ui/Icon/Icon';
import { Body, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { WalletRoutes } from '../../routes';
import { WalletAnnouncement } from '../WalletAnnouncement/WalletAnnouncement';

export function WalletResultView({
  icon,
  resultTitle,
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
          {icon && (
            <View style={styles.sign}>
              <Icon source="header_icon_bg" size={styles.ground} containerStyle={styles.behind} />
              <Icon source={icon} color="brand-red" size={styles.icon} />
            </View>
          )}
          {resultTitle && <Title textAlign="center">{resultTitle}</Title>}
          {resultText && <Body textAlign="center">{resultText}</Body>}
        </View>
        {hasInfo && (
          <WalletAnnouncement type="info" message={translate('common.paymentErrorInfo')} />
        )}
      </ScrollView>
      {buttonText && (
        <BottomBar>
          <Button size="large" text={buttonText} onPress={onButtonPress} />
          {secondaryButtonText && (
            <Button
              size="large"
              variant="outlined"
              text={secondaryButtonText}
              onPress={onSecondaryButtonPress}
            />
          )}
        </BottomBar>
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
  sign: { width: 118, height: 118, alignItems: 'center', justifyContent: 'center' },
  behind: { position: 'absolute' },
  ground: { width: 118, height: 118 },
  icon: { width: 48, height: 48 },
});
