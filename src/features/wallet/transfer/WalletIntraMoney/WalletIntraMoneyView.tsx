import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import type { DeviceContact } from '#/platform/contacts.types';
import { formatAndAddCurrency } from '#/services/format/money';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { PhoneNumberInput } from '#/ui/PhoneInput/PhoneNumberInput';
import { Heading } from '#/ui/Text/Text';

import { AmountField } from '../../AmountField';
import { CurrentBalance, explainBalance } from '../CurrentBalance';
import { withoutZero } from '../../rules/amount';
import { fullName, type TransferForm } from '../../rules/transfer';
import { Initials } from '../WalletIntraContact/Initials';

interface WalletIntraMoneyViewProps {
  selectedContact?: DeviceContact;
  /** What can be sent; no number while nobody knows. */
  totalBalance: number;
  intraForm: Form<TransferForm>;
  isLoading: boolean;
}

export function WalletIntraMoneyView({
  selectedContact,
  totalBalance,
  intraForm: { values, errors, isValid, set, submit },
  isLoading,
}: WalletIntraMoneyViewProps) {
  const t = useTranslate();
  const phoneError = values.phoneNumber ? errors.phoneNumber : undefined;
  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('wallet.home.components.wallet.send'),
        disabled: !(Number(values.amount) > 0) || !isValid,
        onPress: submit,
      }}
    >
      {!isLoading && !!totalBalance && (
        <CurrentBalance
          text={`${t('wallet.intra.walletToWalletLimit')}**${formatAndAddCurrency(totalBalance)}**`}
          onPressInfo={explainBalance(
            'info_circle',
            'wallet.intra.walletToWalletLimit',
            'wallet.intra.walletToWalletLimit.text',
          )}
        />
      )}
      {selectedContact ? (
        <View style={styles.receiver}>
          <Initials contact={selectedContact} size={56} />
          <Heading textAlign="center">{fullName(selectedContact)}</Heading>
        </View>
      ) : (
        <PhoneNumberInput
          // The number is looked up at home alone.
          onlyTR
          label={t('wallet.intraMoney.phoneNumber')}
          isRequired
          value={values.phoneNumber}
          onChangeText={(phoneNumber) => set({ phoneNumber })}
          isError={phoneError !== undefined}
          helpText={phoneError}
        />
      )}
      <AmountField
        label={t('wallet.intraMoney.enterAmount')}
        isRequired
        maxLength={5}
        hideClearIcon={false}
        clean={withoutZero}
        value={values.amount}
        error={errors.amount}
        onChange={(amount) => set({ amount: amount || '0' })}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ receiver: { alignItems: 'center', gap: 8 } });
