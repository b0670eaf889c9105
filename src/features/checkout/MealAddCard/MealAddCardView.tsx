import { useTranslate } from '#/i18n/translate';
import { Button } from '#/ui/Button/Button';
import { CheckBox } from '#/ui/CheckBox/CheckBox';
import type { Form } from '#/ui/Form/useForm';
import { Input } from '#/ui/Input/Input';
import { PhoneNumberInput } from '#/ui/PhoneInput/PhoneNumberInput';
import { Body, Title } from '#/ui/Text/Text';

import { CARD_LENGTH, groupCardNumber } from '../rules/mealCardIdentity';
import { KeyboardAwareContainer } from './KeyboardAwareContainer';
import type { MealCardForm } from './mealCardProperties';

interface MealAddCardViewProps extends MealCardForm {
  form: Form<{ identity: string; saveCard: boolean }>;
}

export function MealAddCardView({
  form,
  icon,
  headerTitle,
  description,
  inputType,
}: MealAddCardViewProps) {
  const t = useTranslate();
  const { identity, saveCard } = form.values;
  const message = form.touched.identity ? form.errors.identity : undefined;

  return (
    <KeyboardAwareContainer icon={icon}>
      <Title textAlign="center">{t(headerTitle)}</Title>
      <Body textAlign="center">{t(description)}</Body>
      {inputType === 'phone' ? (
        <PhoneNumberInput
          label={t('userInfo.phoneInputPlaceholder')}
          isRequired
          value={identity}
          onChangeText={(text) => form.set({ identity: text })}
        />
      ) : (
        <Input
          label={t('wallet.addCard.form.number')}
          isRequired
          keyboardType="numeric"
          maxLength={CARD_LENGTH}
          showMaxLength={false}
          clean={groupCardNumber}
          value={identity}
          onChangeText={(text) => {
            form.set({ identity: text });
            form.touch('identity');
          }}
          isError={Boolean(message)}
          helpText={message}
        />
      )}
      <CheckBox
        color="brand-red"
        title={t('mealcard.saveCard')}
        weight="regular"
        checked={saveCard}
        onChange={(isTicked) => form.set({ saveCard: isTicked })}
      />
      <Button
        size="large"
        color="primary"
        text={t('common.more')}
        disabled={!form.isValid}
        onPress={form.submit}
      />
    </KeyboardAwareContainer>
  );
}
