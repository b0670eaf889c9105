import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Button } from '#/ui/Button/Button';

import { MyCreditCard } from '../Cards/MyCreditCard';
import { useCreditCard } from '../Cards/useCreditCard';
import { mealCardMethods } from '../rules/paymentGroups';
import { usePaymentItems, usePaymentMethod } from '../usePaymentMethod';

/** Another card than the chosen one, without leaving the checkout. */
export const showRegisteredCards = () =>
  CustomBottomSheet.show({
    scrollable: true,
    snapPoints: ['60%', '85%'],
    footer: <RegisteredCardFooter />,
    children: <RegisteredCardScreen />,
  });

function RegisteredCardScreen() {
  const { onSelectCreditCard } = usePaymentMethod();
  const cards = useCreditCard();
  return (
    <View style={styles.sheet}>
      <MyCreditCard
        cards={cards}
        onPressSelectCard={(card) => {
          onSelectCreditCard(card);
          CustomBottomSheet.hide();
        }}
      />
    </View>
  );
}

function RegisteredCardFooter() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const mealPaymentItems = mealCardMethods(usePaymentItems());
  return (
    <>
      <Button
        size="large"
        text={translate('checkout.addCreditCard')}
        onPress={() => {
          CustomBottomSheet.hide();
          navigation.navigate('WalletAddCard');
        }}
      />
      {mealPaymentItems.length > 0 && (
        <Button
          size="large"
          variant="outlined"
          text={translate('checkout.addFoodCard')}
          onPress={() => {
            CustomBottomSheet.hide();
            navigation.navigate('MealCards', { mealPaymentItems });
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 16 },
});
