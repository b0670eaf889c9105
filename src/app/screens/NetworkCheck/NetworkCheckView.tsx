import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useFocusInside } from '#/platform/keyboardFocus';
import { useLayer } from '#/ui/Screen/layers';
import { colors } from '#/ui/theme/colors';
import { TroublePage } from '#/ui/TroublePage/TroublePage';

import { LogoBar } from '../../gates/LogoBar';

interface NetworkCheckViewProps {
  onPressAgain: () => void;
}

export function NetworkCheckView({ onPressAgain }: NetworkCheckViewProps) {
  const translate = useTranslate();
  useLayer('offline');
  return (
    <View ref={useFocusInside()} tabIndex={-1} style={styles.cover}>
      <LogoBar />
      <TroublePage
        image="station"
        header={translate('network.error.header')}
        description={translate('network.error.description')}
        onPress={onPressAgain}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors['BW-white'] },
});
