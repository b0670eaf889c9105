import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Body } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

/** Shows a long text whole, or only its beginning. */
export function FoldLink({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  return (
    <Touchable onPress={onPress} style={styles.link}>
      <Body color={themeColor}>
        {translate(isOpen ? 'couponDetail.toggle.close' : 'couponDetail.toggle.show')}
      </Body>
      <Icon
        source="chevron_up"
        color={themeColor}
        containerStyle={!isOpen && styles.turned}
        size={16}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  turned: { transform: [{ rotate: '180deg' }] },
});
