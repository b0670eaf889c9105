import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { openAppSettings } from '#/platform/position';
import { Button } from '#/ui/Button/Button';
import { Icon } from '#/ui/Icon/Icon';
import { Body, Title } from '#/ui/Text/Text';
import { ToastComponent } from '#/ui/Toast/Toast';

/** Stands in the scanner's place while it may not be used. */
export const QrAccessCloseScreen = () => (
  <QrAccessCloseView onPressOpenSettings={() => void openAppSettings()} />
);

export function QrAccessCloseView({ onPressOpenSettings }: { onPressOpenSettings: () => void }) {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom + 16 }]}>
      <ToastComponent text={t('wallet.qr.access.denied')} />
      <View style={styles.middle}>
        <Icon source="scan_denied" />
        <Title textAlign="center">{t('wallet.qr.camera.denied.title')}</Title>
        <Body textAlign="center">{t('wallet.qr.camera.denied.description')}</Body>
      </View>
      <Button
        size="large"
        text={t('wallet.qr.access.denied.button')}
        onPress={onPressOpenSettings}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
