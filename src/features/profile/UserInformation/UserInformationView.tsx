import type { ReactNode } from 'react';

import type { ProfileTeam, UserProfile } from '#/features/auth/data/profile';
import { useTranslate } from '#/i18n/translate';
import { AppSettingsContrats } from '#/services/appSettings/appSettings';
import { birthDateOf, formatBirthDate } from '#/services/format/birthDate';
import { useContractSheet } from '#/ui/BottomSheet/useContractSheet';
import { DatePickerInput } from '#/ui/DatePicker/DatePickerInput';
import { DropdownInput } from '#/ui/Dropdown/DropdownInput';
import { choiceField, textField } from '#/ui/Form/fields';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { Icon } from '#/ui/Icon/Icon';
import { Input } from '#/ui/Input/Input';
import { PhoneNumberInput } from '#/ui/PhoneInput/PhoneNumberInput';
import { phoneOf } from '#/ui/PhoneInput/phoneOf';
import { Caption, CustomText } from '#/ui/Text/Text';

import type { UserInformation } from '../rules/userInformation';

interface UserInformationViewProps {
  form: Form<UserInformation>;
  profile: UserProfile;
  teams: ProfileTeam[];
  /** Stands below the e-mail field. */
  emailNotice: ReactNode;
  isBusy: boolean;
}

const YOUNGEST = 4;

export function UserInformationView({
  form,
  profile,
  teams,
  emailNotice,
  isBusy,
}: UserInformationViewProps) {
  const t = useTranslate();
  const openPolicy = useContractSheet(AppSettingsContrats.membership);
  const { firstname, lastname, email, birthDate } = form.values;
  const phone = phoneOf({ ...profile, telephone: profile.telephoneNumber });
  const isReady = firstname !== '' && lastname !== '' && form.isChanged && !isBusy;
  const isUnconfirmed = email !== '' && profile.isEmailVerified === false;

  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('common.save'),
        disabled: !isReady,
        onPress: form.submit,
      }}
    >
      <Input
        {...textField(form, 'firstname')}
        label={t('userInformation.name')}
        isRequired
        maxLength={50}
      />
      <Input
        {...textField(form, 'lastname')}
        label={t('userInformation.surname.title')}
        isRequired
        maxLength={50}
      />
      <Input
        {...textField(form, 'email')}
        label={t('userInformation.mail')}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoCapitalize="none"
        autoCorrect={false}
        rightIcon={
          isUnconfirmed ? () => <Icon source="info_circle" color="brand-red" /> : undefined
        }
      />
      {emailNotice}
      <PhoneNumberInput
        label={t('userInformation.phoneNumber')}
        editable={false}
        countryCode={phone.countryCode}
        countryShortCode={phone.countryShortCode}
        value={phone.telephone}
      />
      <DatePickerInput
        label={t('userInformation.birthDate')}
        title={t('userInformation.birthDate')}
        selectedColor="brand-red"
        maxYear={new Date().getFullYear() - YOUNGEST}
        value={formatBirthDate(birthDate)}
        onSelected={(day) => form.set({ birthDate: birthDateOf(day) })}
      />
      <DropdownInput
        {...choiceField(form, 'gender', [
          { title: t('userInformation.no.gender'), value: 3 },
          { title: t('userInformation.male'), value: 1 },
          { title: t('userInformation.female'), value: 2 },
        ])}
        label={t('userInformation.gender')}
        color="brand-red"
      />
      <DropdownInput
        {...choiceField(
          form,
          'teamId',
          teams.map(({ name, teamId }) => ({ title: name, value: teamId })),
        )}
        label={t('userInformation.team')}
        color="brand-red"
      />
      <Caption>
        {t('userInformation.prefixPolicy')}
        <CustomText color="brand-red" weight="bold" onPress={openPolicy}>
          {t('userInformation.pressPolicy')}
        </CustomText>
        {t('userInformation.suffixPolicy')}
      </Caption>
    </FormPage>
  );
}
