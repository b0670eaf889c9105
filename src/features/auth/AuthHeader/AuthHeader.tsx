import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { useGoBack } from '#/ui/Header/useGoBack';
import { Icon } from '#/ui/Icon/Icon';
import { Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { SignInHeader } from '../routes';

interface AuthHeaderProps {
  /** The screen's route. Its title is shown in the middle. */
  route: { params?: SignInHeader };
}

/** Heads the screens on which people sign in. It is red in every channel. */
export function AuthHeader({ route }: AuthHeaderProps) {
  const translate = useTranslate();
  const { top } = useSafeAreaInsets();
  const { title, onBackPress } = route.params ?? {};
  const goBack = useGoBack(onBackPress);

  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.bar}>
        <View style={styles.side}>
          <Icon
            source="alt_arrow_left"
            color="BW-white"
            onPress={goBack}
            accessibilityLabel={translate('blindLook.backIconText')}
            accessibilityRole="button"
          />
        </View>
        <View style={styles.middle}>
          {title !== undefined && (
            <Label color="BW-white" textAlign="center">
              {title}
            </Label>
          )}
        </View>
        <View style={styles.side} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors['brand-red'] },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 16 },
  side: { flex: 1, alignItems: 'flex-start' },
  middle: { flex: 6, alignItems: 'center' },
});
