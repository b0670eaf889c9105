import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import type { Cart } from '#/features/basket/data/cart';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { QueryFetchStatusEnum } from '#/services/query/queryFetchStatus';
import { formatNumber } from '#/services/format/money';
import { Label } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { ToastComponent } from '#/ui/Toast/Toast';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { Section } from '../Checkout/Section';
import { useCreditCard } from '../Cards/useCreditCard';
import { changePaymentTypeClickEvent } from '../checkoutEvents';
import { PaymentManagementEnum, paymentChoice, usePaymentConfig } from '../data/paymentChoice';
import { WalletCardChoice } from '../PaymentRow/WalletCardChoice';
import { setSelectPaymentMethods } from '../rules/cartRequest';
import { onlineCardMethod } from '../rules/paymentGroups';
import { usePaymentMethod, usePaymentObstacle, useSelectPaymentMethod } from '../usePaymentMethod';
import { Content } from './Content';
import { Multiple } from './Multiple';

/** How the order will be paid, and the way to other ways. */
export function PaymentManagement({ cart }: { cart: Cart }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const navigation = useNavigation();
  const merchant = useGetMerchant();
  const { isPartial, funds } = usePaymentMethod();
  const { paymentType } = usePaymentConfig();
  const methods = useSelectPaymentMethod();

  const isMultiple = paymentType === PaymentManagementEnum.multiple;
  useEffect(() => {
    if (isPartial && !isMultiple) {
      paymentChoice.change(({ config, ...choice }) => ({
        ...choice,
        config: { ...config, paymentType: PaymentManagementEnum.multiple },
      }));
    }
  }, [isPartial, isMultiple]);

  const obstacle = usePaymentObstacle();
  const isEmpty = obstacle?.is === 'nothing chosen';
  const isForMembers = obstacle?.is === 'members only';
  const openMethods = () => {
    changePaymentTypeClickEvent(merchant, 'Checkout Page');
    navigation.navigate('PaymentMethod', { routeName: 'Checkout' });
  };
  const change = (
    <Label color={themeColor} accessibilityRole="button" onPress={openMethods}>
      {translate('checkout.change')}
    </Label>
  );
  return (
    <Section
      title={translate('checkout.payment.title')}
      action={(!funds.isFree || isEmpty) && change}
    >
      {isForMembers && <MembersOnly openMethods={openMethods} />}
      {isEmpty && <Empty cart={cart} openMethods={openMethods} />}
      {!isForMembers && methods && (isPartial ? <Multiple /> : <Content methods={methods} />)}
      {obstacle?.is === 'too little' && obstacle.missing !== undefined && (
        <ToastComponent
          text={translate('checkout.payment.short', { amount: formatNumber(obstacle.missing) })}
        />
      )}
      {obstacle?.is === 'too much at the door' && (
        <ToastComponent text={`${obstacle.limit}${translate('checkout.paymentOnDelivery.info')}`} />
      )}
    </Section>
  );
}

/** An order that costs nothing is for members of the wallet: says so, and leads to where people can join. */
function MembersOnly({ openMethods }: { openMethods: () => void }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  return (
    <WalletCardChoice
      icon="veskopay"
      iconColor={themeColor}
      text={translate('checkout.nonWalletUser.hunderedPercentDiscount.toastMessage')}
      isWrapped
      right="alt_arrow_right"
      onPress={openMethods}
    />
  );
}

/** Says what an order still lacks: a card where the store takes them, else one of its other ways. */
function Empty({ cart, openMethods }: { cart: Cart; openMethods: () => void }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const navigation = useNavigation();
  const { fetchStatus, isFailed, retry } = useCreditCard();
  const takesCards = onlineCardMethod(setSelectPaymentMethods(cart).paymentItems) !== undefined;
  // Until the cards are there, one of them may still be chosen.
  const isWaiting = fetchStatus === QueryFetchStatusEnum.fetching;
  if (takesCards && isFailed) return <FailedPage isSmall onRetry={retry} />;
  return (
    <WalletCardChoice
      iconColor={themeColor}
      text={translate(takesCards ? 'wallet.cardList.addCard' : 'checkout.select.payment')}
      right="add_circle"
      hint={isWaiting ? undefined : translate('checkout.payment.empty.description')}
      onPress={takesCards ? () => navigation.navigate('WalletAddCard') : openMethods}
    />
  );
}
