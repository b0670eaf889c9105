import { useRef } from 'react';

import { DatePickerInput } from '#/ui/DatePicker/DatePickerInput';
import { useTranslate } from '#/i18n/translate';
import { birthDateOf, formatBirthDate } from '#/services/format/birthDate';
import { fieldError, textField } from '#/ui/Form/fields';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { Input, type InputHandle } from '#/ui/Input/Input';
import { PhoneNumberInput } from '#/ui/PhoneInput/PhoneNumberInput';
import type { Phone } from '#/ui/PhoneInput/phoneOf';
import { Body } from '#/ui/Text/Text';

import type { Identity } from '../../rules/identity';

interface KycFormViewProps {
  form: Form<Identity>;
  phone: Phone;
  /** The service has accepted the data: they can only be read. */
  isKycLevelControl: boolean;
}

const YOUNGEST = 4;

export function KycFormView({ form, phone, isKycLevelControl }: KycFormViewProps) {
  const t = useTranslate();
  const surname = useRef<InputHandle>(null);
  const nationalId = useRef<InputHandle>(null);
  const { birthDate } = form.values;
  const access = { editable: !isKycLevelControl, disabled: isKycLevelControl };
  const field = { ...access, isRequired: true, hideClearIcon: true };

  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('wallet.kycForm.form.save'),
        disabled: !form.isValid || isKycLevelControl || form.isSubmitting,
        onPress: form.submit,
      }}
    >
      <Body>{t('wallet.kycForm.desc')}</Body>
      <Input
        {...textField(form, 'name')}
        {...field}
        label={t('wallet.kycForm.form.name')}
        returnKeyType="next"
        onSubmitEditing={() => surname.current?.focus()}
      />
      <Input
        {...textField(form, 'surname')}
        {...field}
        ref={surname}
        label={t('wallet.kycForm.form.surname')}
        returnKeyType="next"
        onSubmitEditing={() => nationalId.current?.focus()}
      />
      <Input
        {...textField(form, 'nationalId')}
        {...field}
        ref={nationalId}
        label={t('wallet.kycForm.form.nationalId')}
        keyboardType="number-pad"
        maxLength={11}
        showMaxLength={false}
      />
      <PhoneNumberInput
        countryCode={phone.countryCode}
        countryShortCode={phone.countryShortCode}
        value={phone.telephone}
        label={t('wallet.kycForm.form.phoneNumber')}
        editable={false}
      />
      <DatePickerInput
        {...fieldError(form, 'birthDate')}
        label={t('wallet.kycForm.form.birthDate')}
        title={t('wallet.kycForm.form.birthDate')}
        selectedColor="brand-red"
        {...access}
        // What can only be read looks like the other fields.
        inputType={isKycLevelControl ? 'input' : 'datepicker'}
        maxYear={new Date().getFullYear() - YOUNGEST}
        value={formatBirthDate(birthDate)}
        onSelected={(day) => form.set({ birthDate: birthDateOf(day).toISOString().slice(0, 10) })}
      />
    </FormPage>
  );
}
