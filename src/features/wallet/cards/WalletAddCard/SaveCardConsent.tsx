import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { AppSettingsContrats } from '#/services/appSettings/appSettings';
import { useContract } from '#/services/appSettings/useContract';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { CheckBox } from '#/ui/CheckBox/CheckBox';
import { Row } from '#/ui/Row/Row';
import { Caption } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

interface SaveCardConsentProps {
  isWallet: boolean;
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** Saves the card. Who has no wallet yet agrees to its contract with that. */
export function SaveCardConsent({ isWallet, checked, onChange }: SaveCardConsentProps) {
  const t = useTranslate();
  const { themeColor } = useTheme();
  const membership = useContract(AppSettingsContrats.membership);
  const agreement = useContract(AppSettingsContrats.walletProgramText);
  const clarification = useContract(AppSettingsContrats.clarification);

  const link = (text: string, htmlContent?: string) => (
    <Caption
      weight="bold"
      color={themeColor}
      accessibilityRole="link"
      onPress={() => CustomBottomSheet.show({ htmlContent })}
    >
      {text}
    </Caption>
  );

  return (
    <Row gap={12}>
      <CheckBox
        accessibilityLabel={t('wallet.addCard.form.isSaveCard')}
        checked={checked}
        onChange={onChange}
      />
      {isWallet ? (
        <Caption color="BW-jet" style={styles.text}>
          {t('wallet.addCard.form.membership1')}
          {link(t('wallet.addCard.form.membership'), membership)}
          {t('wallet.addCard.form.membership2')}
          {t('wallet.addCard.form.isSaveCard')}
        </Caption>
      ) : (
        <Caption color="BW-jet" style={styles.text}>
          {t('checkbox.addCreditCard.checkboxDescription1')}
          {link(t('checkbox.addCreditCard.checkboxDescription2'), agreement)}
          {' & '}
          {link(t('checkbox.addCreditCard.checkboxDescription3'), clarification)}
          {t('checkbox.addCreditCard.checkboxDescription4')}
        </Caption>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
});
