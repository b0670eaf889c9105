import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardIconTypes, CardTypeEnum } from '#/features/checkout/rules/bankCards';
import { useTranslate } from '#/i18n/translate';
import { textField } from '#/ui/Form/fields';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { Icon } from '#/ui/Icon/Icon';
import { Input, type InputHandle } from '#/ui/Input/Input';
import { aboveNeighbours } from '#/ui/Tooltip/styles';
import { Tooltip } from '#/ui/Tooltip/Tooltip';

import {
  applyCreditCardMask,
  type CardForm,
  cardNumberOf,
  cardTypeOf,
  getMaxInputLength,
  nextExpiryDate,
} from '../../rules/cardForm';
import { WalletAnnouncement } from '../../result/WalletAnnouncement/WalletAnnouncement';
import { SaveCardConsent } from './SaveCardConsent';

interface WalletAddCardViewProps {
  form: Form<CardForm>;
  isWallet: boolean;
  isReady: boolean;
}

const DATE_LENGTH = 5;

export function WalletAddCardView({ form, isWallet, isReady }: WalletAddCardViewProps) {
  const t = useTranslate();
  const number = useRef<InputHandle>(null);
  const date = useRef<InputHandle>(null);
  const cvv = useRef<InputHandle>(null);
  const [isHintShown, setIsHintShown] = useState(false);
  const { cardNumber, isSaveCard } = form.values;
  const type = cardTypeOf(cardNumber);

  /** Says what is wrong once it has been left, and nothing while it is typed into. */
  const field = (name: 'cardName' | 'cardNumber' | 'date') => ({
    ...common,
    ...textField(form, name),
    onChangeText: (text: string) => {
      form.touch(name, false);
      form.set({ [name]: text });
      if (name === 'date' && text.length === DATE_LENGTH) cvv.current?.focus();
    },
    onBlur: () => form.touch(name),
  });

  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('wallet.addCard.form.addCard'),
        disabled: !isReady || form.isSubmitting,
        onPress: form.submit,
      }}
    >
      <Input
        {...field('cardName')}
        label={t('wallet.addCard.form.name')}
        returnKeyType="next"
        onSubmitEditing={() => number.current?.focus()}
      />
      <Input
        {...field('cardNumber')}
        ref={number}
        label={t('wallet.addCard.form.number')}
        keyboardType="number-pad"
        returnKeyType="next"
        maxLength={applyCreditCardMask('0'.repeat(getMaxInputLength(type)), type).length}
        clean={cardNumberOf}
        rightIcon={
          type === '' ? undefined : () => <Icon source={CardIconTypes[type]} size={styles.brand} />
        }
        onSubmitEditing={() => date.current?.focus()}
      />
      <View style={styles.row}>
        <Input
          {...field('date')}
          ref={date}
          label={t('wallet.addCard.form.date')}
          keyboardType="number-pad"
          returnKeyType="next"
          maxLength={DATE_LENGTH}
          clean={(text) => nextExpiryDate(form.values.date, text)}
          onSubmitEditing={() => cvv.current?.focus()}
          viewStyle={styles.date}
        />
        <View style={styles.cvv}>
          <Input
            {...common}
            {...textField(form, 'cvv')}
            ref={cvv}
            label={t('wallet.addCard.form.cvv')}
            keyboardType="number-pad"
            returnKeyType="done"
            maxLength={type === CardTypeEnum.AmericanExpress ? 4 : 3}
            rightIcon={() => (
              <Icon
                source="question_mark"
                size={20}
                onPress={() => setIsHintShown(!isHintShown)}
                accessibilityLabel={`${t('wallet.addCard.form.cvv')}, ${t('common.detail')}`}
              />
            )}
          />
        </View>
      </View>
      {isHintShown && (
        <View style={styles.hint}>
          <Tooltip
            visible
            description={t('wallet.addCard.cvvInfo')}
            position={{ top: 0, right: 0 }}
            arrowPosition={{ top: -4, right: 12 }}
            onClose={() => setIsHintShown(false)}
          />
        </View>
      )}
      <SaveCardConsent
        isWallet={isWallet}
        checked={isSaveCard}
        onChange={(isTicked) => form.set({ isSaveCard: isTicked })}
      />
      <WalletAnnouncement type="info" message={t('wallet.addCard.announcement')} />
    </FormPage>
  );
}

const common = { isRequired: true, hideClearIcon: true, showMaxLength: false };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 20 },
  // On narrow phones one stands under the other: both labels stay whole.
  date: { flexGrow: 1, flexBasis: 190 },
  cvv: { flexGrow: 1, flexBasis: 104 },
  /** Has its own room: everything that is being typed stays in sight. */
  hint: { ...aboveNeighbours, height: 56 },
  brand: { width: 32, height: 24, resizeMode: 'contain' },
});
