import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useAuthContext } from '#/services/session/auth.context';
import { textField } from '#/ui/Form/fields';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { Input } from '#/ui/Input/Input';
import { PhoneNumberInput } from '#/ui/PhoneInput/PhoneNumberInput';
import { Title } from '#/ui/Text/Text';

import { cardOnRed } from '../SignInCard/cardOnRed';
import { Consent } from './Consent';
import { cleanName, type NewUser } from '../rules/newUser';

interface UserInfoViewProps {
  form: Form<NewUser>;
  onPressGoBack: () => void;
}

const LONGEST_NAME = 50;

export function UserInfoView({ form, onPressGoBack }: UserInfoViewProps) {
  const t = useTranslate();
  const { phoneNumber, countryCode, countryShortCode } = useAuthContext();
  const { firstname, lastname, userContract, isSmsPermitted } = form.values;

  return (
    <FormPage
      contentStyle={styles.content}
      button={{
        color: 'primary',
        text: t('userInfo.okButtonText'),
        disabled: !firstname || !lastname || !userContract,
        onPress: form.submit,
        second: { text: t('userInfo.backButtonText'), onPress: onPressGoBack },
      }}
    >
      <View style={cardOnRed.band} />
      <View style={cardOnRed.card}>
        <Title>{t('signup.subTitle')}</Title>
        <Input
          {...textField(form, 'firstname')}
          label={t('userInfo.nameInputPlaceholder')}
          isRequired
          clean={cleanName}
          maxLength={LONGEST_NAME}
          autoComplete="given-name"
        />
        <Input
          {...textField(form, 'lastname')}
          label={t('userInfo.surnameInputPlaceholder')}
          isRequired
          clean={cleanName}
          maxLength={LONGEST_NAME}
          autoComplete="family-name"
        />
        <PhoneNumberInput
          label={t('userInfo.phoneInputPlaceholder')}
          isRequired
          editable={false}
          value={phoneNumber}
          countryCode={countryCode}
          countryShortCode={countryShortCode}
        />
        <Input
          {...textField(form, 'referralCode')}
          label={t('userInfo.inviteCodePlaceholder')}
          borderStyle="dashed"
          autoCapitalize="characters"
          autoCorrect={false}
        />
        <Consent
          sentence={1}
          checked={userContract}
          onChange={(isTicked) => form.set({ userContract: isTicked })}
        />
        <Consent
          sentence={2}
          checked={isSmsPermitted}
          onChange={(isTicked) => form.set({ isSmsPermitted: isTicked })}
        />
        <Consent sentence={3} />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16 },
});
