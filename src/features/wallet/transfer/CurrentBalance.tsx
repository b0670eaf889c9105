import { Keyboard, StyleSheet, View } from 'react-native';

import { type TextKey, translate } from '#/i18n/translate';
import { BoldText } from '#/ui/BoldText/BoldText';
import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { Row } from '#/ui/Row/Row';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';

import { showExplanation } from '../showExplanation';

interface CurrentBalanceProps {
  /** With the amount between "**" marks. */
  text: string;
  onPressInfo: () => void;
}

/** How much can be moved, and why no more. */
export const CurrentBalance = ({ text, onPressInfo }: CurrentBalanceProps) => (
  <Row gap={8} style={styles.box}>
    <View style={styles.text}>
      <BoldText
        typography="Subtitle1"
        color="BW-jet"
        // No line ends between the amount and its currency.
        text={text.replace(/ (?=[^ ]*\*\*$)/, '\u00a0')}
      />
    </View>
    <Icon
      source="info_circle"
      accessibilityLabel={translate('common.detail')}
      onPress={() => {
        Keyboard.dismiss();
        onPressInfo();
      }}
    />
  </Row>
);

/** Gives what tells people where the amount comes from. */
export const explainBalance = (topIcon: IconName, title: TextKey, text: TextKey) => () =>
  showExplanation('35%', { topIcon, title: translate(title), description: translate(text) });

const styles = StyleSheet.create({
  box: {
    padding: 12,
    ...frame,
    borderColor: colors['green-seafoam-type'],
  },
  text: { flex: 1 },
});
