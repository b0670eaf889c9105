import { useNavigation } from '@react-navigation/native';
import type { ComponentProps, PropsWithChildren, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { lacksWallet, useProfile } from '#/features/auth/data/profile';
import { NonActivatedWalletView } from '#/features/walletActivation/NonActivatedWalletView';
import { WalletFrame } from '#/features/walletActivation/WalletFrame';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { QueryFetchStatusEnum } from '#/services/query/queryFetchStatus';
import { Button } from '#/ui/Button/Button';
import { Card } from '#/ui/Card/Card';
import { FormPage } from '#/ui/Form/FormPage';
import { Icon } from '#/ui/Icon/Icon';
import { Caption, CustomText, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';

import { MyCreditCard } from '../Cards/MyCreditCard';
import { useCreditCard } from '../Cards/useCreditCard';
import { useSelectTempCreditCard } from '../data/card';
import { usePaymentConfig } from '../data/paymentChoice';
import { PaymentMethodCode, type StorePaymentMethod } from '../data/paymentMethod';
import { useIsMasterpassLinked } from '../Masterpass/linkState';
import { useMasterpass } from '../Masterpass/useMasterpass';
import { uploadMoneyWalletClickEventFullStory } from '../paymentEvents';
import { WalletCardChoice } from '../PaymentRow/WalletCardChoice';
import { censorCreditCardNumber } from '../rules/bankCards';
import { atTheDoor, mealCardMethods, onlineCardMethod } from '../rules/paymentGroups';
import { usePaymentMethod, useSelectPaymentMethod } from '../usePaymentMethod';
import { useStillRows } from './useStillRows';
import { VeskoPayWalletChoice } from './VeskoPayWalletChoice';

interface PaymentMethodViewProps {
  /** What the basket's store takes. */
  paymentItems: StorePaymentMethod[];
  onAddMealCard: () => void;
}

export function PaymentMethodView({ paymentItems, onAddMealCard }: PaymentMethodViewProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  const methods = useSelectPaymentMethod();
  const { basketAmount } = usePaymentMethod();
  const doorMethods = atTheDoor(paymentItems);
  return (
    <FormPage
      contentStyle={styles.sections}
      button={{
        text: translate('checkout.paymentDelivery.button'),
        disabled: !methods,
        onPress: () => navigation.navigate('Checkout', {}),
      }}
    >
      <Balances paymentItems={paymentItems} />
      {onlineCardMethod(paymentItems) && <Cards />}
      {mealCardMethods(paymentItems).length > 0 && (
        <FurtherWay icon="food_card" text={translate('mealcards.title')} onPress={onAddMealCard} />
      )}
      {doorMethods.length > 0 && (
        <FurtherWay
          icon="paymentOnDelivery"
          text={translate('checkout.paymentOnDelivery.title')}
          onPress={() =>
            navigation.navigate('PaymentOnDelivery', {
              paymentItems: doorMethods,
              totalAmount: basketAmount || 0,
            })
          }
        />
      )}
    </FormPage>
  );
}

/** Those that the store takes, in its order. People without a wallet are offered one. */
function Balances({ paymentItems }: Pick<PaymentMethodViewProps, 'paymentItems'>) {
  const translate = useTranslate();
  const navigation = useNavigation();
  const merchant = useGetMerchant();
  const profile = useProfile();
  const { walletChecked, veskoMoneyChecked } = usePaymentConfig();
  const payment = usePaymentMethod();

  const loadWallet = () => {
    uploadMoneyWalletClickEventFullStory(Number(payment.walletBalance), merchant);
    navigation.navigate('WalletTopUp', { walletNumber: payment.senderWalletNumber });
  };

  if (lacksWallet(profile)) {
    return (
      <Block>
        <WalletFrame>
          <NonActivatedWalletView />
        </WalletFrame>
      </Block>
    );
  }
  const rows: Partial<Record<PaymentMethodCode, ReactElement>> = {
    [PaymentMethodCode.Wallet]: (
      <VeskoPayWalletChoice
        iconName="veskopay"
        title={translate('checkout.veskoPayWallet.title')}
        balance={payment.walletBalance}
        currency={payment.walletCurrencyCode}
        description={translate('checkout.paymentMethod.WalletDescription')}
        checked={walletChecked}
        onToggle={payment.onWalletChecked}
        rightChildren={
          <Button
            size="small"
            text={translate('checkout.paymentMethod.buttonText')}
            onPress={loadWallet}
            contentStyle={styles.load}
          />
        }
      />
    ),
    [PaymentMethodCode.VeskoMoney]: (
      <VeskoPayWalletChoice
        iconName="star"
        title={translate('checkout.veskoPayWallet.title2')}
        balance={payment.veskoMoneyBalance}
        currency={payment.veskoCurrencyCode}
        description={translate('checkout.paymentMethod.info')}
        checked={veskoMoneyChecked}
        onToggle={payment.onVeskoMoneyChecked}
      />
    ),
  };
  return paymentItems.map(({ id, code }) => rows[code] && <Block key={id}>{rows[code]}</Block>);
}

/** The typed card, the saved ones, and the ways to another. */
function Cards() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const { themeColor } = useTheme();
  const typedCard = useSelectTempCreditCard();
  const { isSelectTempCard = false } = usePaymentConfig();
  const { onSelectCreditCard, onSelectTempCreditCard } = usePaymentMethod();
  const { linkMasterpass } = useMasterpass();
  const isMasterpassLinked = useIsMasterpassLinked();
  const cards = useCreditCard();
  const isWaiting = cards.fetchStatus === QueryFetchStatusEnum.fetching;
  const canBeLinked = !isMasterpassLinked && cards.hasNetworkAnswered;
  const rows = [
    canBeLinked,
    cards.isFailed,
    cards.allCreditCards.map(({ cardToken }) => cardToken),
  ];
  useStillRows(isWaiting ? undefined : rows.join());
  const add = <Icon source="add_circle" color="BW-black" size={22} />;
  return (
    <Block>
      {typedCard && (
        <>
          <Heading>{translate('checkout.temp.creditcard')}</Heading>
          <WalletCardChoice
            iconColor={themeColor}
            text={censorCreditCardNumber(typedCard.ccNo)}
            checked={isSelectTempCard}
            onPress={onSelectTempCreditCard}
          />
        </>
      )}
      <MyCreditCard cards={cards} onPressSelectCard={onSelectCreditCard} />
      <WalletCardChoice
        iconColor={themeColor}
        text={translate('checkout.creditcardonline')}
        right={add}
        onPress={() => navigation.navigate('WalletAddCard')}
      />
      <View style={styles.note}>
        <Icon source="small_info_circle" />
        <Caption style={styles.noteText}>
          {translate('checkout.creditcard.info')}
          <CustomText weight="bold">{translate('checkout.creditcard.info.bold')}</CustomText>
        </Caption>
      </View>
      {canBeLinked && (
        <WalletCardChoice
          icon="mastercard"
          text={translate('checkout.masterpassTitle')}
          isWrapped
          right={add}
          onPress={linkMasterpass}
        />
      )}
    </Block>
  );
}

type FurtherWayProps = Pick<ComponentProps<typeof WalletCardChoice>, 'icon' | 'text' | 'onPress'>;

/** Leads to a page with what there is to choose. */
function FurtherWay(way: FurtherWayProps) {
  const { themeColor } = useTheme();
  return (
    <Block>
      <WalletCardChoice iconColor={themeColor} right="alt_arrow_right" {...way} />
    </Block>
  );
}

const Block = ({ children }: PropsWithChildren) => <Card style={styles.block}>{children}</Card>;

const styles = StyleSheet.create({
  sections: {
    gap: 8,
    paddingHorizontal: 0,
    paddingTop: 0,
    paddingBottom: 8,
    backgroundColor: colors['BW-pearl'],
  },
  // Beside it stands an amount, which has to stay on one line on small phones.
  load: { marginHorizontal: 12 },
  block: { gap: 12, paddingHorizontal: 16 },
  note: { flexDirection: 'row', gap: 8 },
  noteText: { flex: 1 },
});
