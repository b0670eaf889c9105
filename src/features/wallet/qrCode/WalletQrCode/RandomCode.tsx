import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { copyToClipboard } from '#/platform/clipboard';
import { Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Toast } from '#/ui/Toast/Toast';
import { Touchable } from '#/ui/Touchable/Touchable';

/** A code to read out; a press copies it. */
export function RandomCode({ code }: { code: string }) {
  const t = useTranslate();
  const copy = () => {
    Toast.show({ text: t('generateCode.copied') });
    void copyToClipboard(code);
  };
  return (
    <Touchable onPress={copy} accessibilityRole="button" style={styles.box}>
      <Label>{code}</Label>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 24,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors['BW-lilia'],
  },
});
