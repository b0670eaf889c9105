import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CodeScanner } from '#/platform/codeScanner';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { Icon } from '#/ui/Icon/Icon';
import { Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

interface QrCodeScannerViewProps {
  onScan: (code: string) => void;
  /** Pays the code that was read, where that waits for a press. */
  onConfirm?: () => void;
}

/** The camera's picture, darkened but for the square that the code belongs into. */
export function QrCodeScannerView({ onScan, onConfirm }: QrCodeScannerViewProps) {
  const t = useTranslate();
  return (
    <View style={styles.page}>
      <CodeScanner onScan={onScan} style={styles.camera} />
      <View style={styles.cover}>
        <View style={styles.shade} />
        <View style={styles.row}>
          <View style={styles.shade} />
          <View style={styles.window}>
            <Icon source="scan" size={styles.frame} />
          </View>
          <View style={styles.shade} />
        </View>
        <View style={[styles.shade, styles.below]}>
          <Label color="BW-white" textAlign="center" style={styles.hint}>
            {t('wallet.qr.scan.text')}
          </Label>
        </View>
      </View>
      {onConfirm && (
        <MainButton color="primary" text={t('wallet.qrcode.title')} onPress={onConfirm} isFinal />
      )}
    </View>
  );
}

const WINDOW = 280;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    borderWidth: 5,
    borderColor: colors['BW-jet'],
    backgroundColor: colors['BW-jet'],
  },
  camera: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  shade: { flex: 1, backgroundColor: colors['BW-coalgray80'] },
  row: { flexDirection: 'row', height: WINDOW },
  window: { width: WINDOW },
  frame: { width: WINDOW, height: WINDOW },
  below: { alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 48 },
  hint: { width: '90%' },
});
