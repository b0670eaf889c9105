import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { AppSettingsContrats } from '#/services/appSettings/appSettings';
import { useContractSheet } from '#/ui/BottomSheet/useContractSheet';
import { CheckBox } from '#/ui/CheckBox/CheckBox';
import { Row } from '#/ui/Row/Row';
import { Body, CustomText } from '#/ui/Text/Text';

interface ConsentProps {
  /** Which of the form's three sentences it is. */
  sentence: 1 | 2 | 3;
  /** Without it the sentence has no box: being a member is enough. */
  onChange?: (isTicked: boolean) => void;
  checked?: boolean;
}

const DOCUMENTS = {
  1: AppSettingsContrats.membership,
  2: AppSettingsContrats.kvkkText,
  3: AppSettingsContrats.membership,
} as const;

/** A sentence that opens the document it names. */
export function Consent({ sentence, checked, onChange }: ConsentProps) {
  const t = useTranslate();
  const openDocument = useContractSheet(DOCUMENTS[sentence]);
  const start = t(`userInfo.checkBoxDescription${sentence}.1`);
  const document = t(`userInfo.checkBoxDescription${sentence}.2`);
  const end = t(`userInfo.checkBoxDescription${sentence}.3`);

  return (
    <Row gap={12}>
      {onChange && (
        <CheckBox
          color="brand-red"
          checked={checked}
          onChange={onChange}
          accessibilityLabel={start + document + end}
        />
      )}
      <Body onPress={openDocument} style={styles.text}>
        {start}
        <CustomText weight="bold" color="red-chilipepper">
          {document}
        </CustomText>
        {end}
      </Body>
    </Row>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
});
