import { StyleSheet, View } from 'react-native';

import type { chatTexts } from '#/i18n/chatTexts';
import { Button } from '#/ui/Button/Button';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

interface ClosingQuestionProps {
  texts: (typeof chatTexts)['tr'];
  onYes: () => void;
  onNo: () => void;
}

export const ClosingQuestion = ({ texts, onYes, onNo }: ClosingQuestionProps) => (
  <View style={styles.window} role="alertdialog" aria-modal aria-label={texts.closing}>
    <View style={styles.card}>
      <CustomText typography="Headline2" color="BW-black" textAlign="center">
        {texts.closing}
      </CustomText>
      <View style={styles.buttons}>
        <Button color="brand-red" text={texts.yes} onPress={onYes} style={styles.button} />
        <Button
          variant="outlined"
          color="brand-red"
          text={texts.no}
          onPress={onNo}
          style={styles.button}
        />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: 16,
    backgroundColor: colors['BW-coalgray80'],
  },
  card: { gap: 24, padding: 24, borderRadius: 12, backgroundColor: colors['BW-white'] },
  // From the right: the first button lies under the thumb.
  buttons: { flexDirection: 'row-reverse', gap: 12 },
  button: { flex: 1 },
});
