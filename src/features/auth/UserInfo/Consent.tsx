import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CheckBox } from '#/ui/CheckBox/CheckBox';
import { Body, CustomText } from '#/ui/Text/Text';

interface ConsentProps {
  /** Which of the form's three sentences it is. */
  sentence: 1 | 2 | 3;
  /** Without it the sentence has no box: being a member is enough. */
  onChange?: (isTicked: boolean) => void;
  checked?: boolean;
  /** Opens the document that the sentence names. */
  onPressText: () => void;
}

export function Consent({ sentence, checked, onChange, onPressText }: ConsentProps) {
  const t = useTranslate();
  const start = t(`userInfo.checkBoxDescription${sentence}.1`);
  const document = t(`userInfo.checkBoxDescription${sentence}.2`);
  const end = t(`userInfo.checkBoxDescription${sentence}.3`);

  return (
    <View style={styles.row}>
      {onChange && (
        <CheckBox
          color="brand-red"
          checked={checked}
          onChange={onChange}
          accessibilityLabel={start + document + end}
        />
      )}
      <Body onPress={onPressText} style={styles.text}>
        {start}
        <CustomText weight="bold" color="red-chilipepper">
          {document}
        </CustomText>
        {end}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
