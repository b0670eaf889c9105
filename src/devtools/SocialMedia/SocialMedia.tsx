import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

interface SocialMediaProps {
  socialMedia?: { type: IconName; onPress: () => void }[];
}

/** A row of round buttons for signing in with other accounts. */
export const SocialMedia = ({ socialMedia = [] }: SocialMediaProps) => (
  <View style={styles.row}>
    {socialMedia.map(({ type, onPress }) => (
      <Touchable
        key={type}
        onPress={onPress}
        accessibilityLabel={type}
        testID={`icon-button-${type}`}
        style={styles.button}
      >
        <Icon source={type} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: {
    borderWidth: 1,
    borderColor: colors['BW-disable'],
    borderRadius: 100,
    marginHorizontal: 5,
    padding: 10,
  },
});
