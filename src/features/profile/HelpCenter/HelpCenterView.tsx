import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MenuItem } from '#/ui/MenuItem/MenuItem';

interface HelpCenterViewProps {
  onPressFaq: () => void;
  onPressLiveSupport: () => void;
}

export function HelpCenterView({ onPressFaq, onPressLiveSupport }: HelpCenterViewProps) {
  const t = useTranslate();
  return (
    <View style={styles.page}>
      <MenuItem title={t('help.center.faq')} iconName="sss_circle" onPress={onPressFaq} />
      <MenuItem
        title={t('help.center.live.support')}
        iconName="dialog"
        onPress={onPressLiveSupport}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 12, padding: 16 },
});
