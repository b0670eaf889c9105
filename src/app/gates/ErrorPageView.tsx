import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { colors } from '#/ui/theme/colors';
import { TroublePage } from '#/ui/TroublePage/TroublePage';

import { LogoBar } from './LogoBar';

export interface ErrorPageViewProps {
  /** Whether the phone had a connection when the app started. */
  isConnected: boolean;
  onPress: () => void;
}

export function ErrorPageView({ isConnected, onPress }: ErrorPageViewProps) {
  const t = useTranslate();
  const trouble = isConnected
    ? ({
        image: 'error',
        header: t('initial.error.header'),
        description: t('initial.error.description'),
      } as const)
    : ({
        image: 'station',
        header: t('network.error.header'),
        description: t('network.error.description'),
      } as const);
  return (
    <View style={styles.page}>
      {isConnected && <LogoBar />}
      <TroublePage {...trouble} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-white'] },
});
