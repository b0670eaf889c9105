import { showAddressChooser } from '#/features/address/AddressChooser/showAddressChooser';
import type { Cart } from '#/features/basket/data/cart';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import type { IconName } from '#/ui/Icon/icons';
import { useScreen } from '#/ui/Screen/useScreen';

import { checkoutAddressClickEvent } from '../checkoutEvents';
import { Choice } from '../Choice/Choice';
import { useDeliverToNewAddress, useDeliveryAddress } from '../useDeliveryAddress';
import { Section } from './Section';

interface DeliveryInformationProps {
  cart: Cart;
}

/** Where the order goes, or where it waits to be collected. */
export function DeliveryInformation({ cart }: DeliveryInformationProps) {
  const merchant = useGetMerchant();
  return merchant === MerchantEnum.Delivery ? (
    <DeliveryAddress cart={cart} />
  ) : (
    <Restaurant cart={cart} />
  );
}

function DeliveryAddress({ cart }: DeliveryInformationProps) {
  const t = useTranslate();
  const { navigation } = useScreen<'Checkout'>();
  const { selected } = useDeliveryAddress();
  const onPressNavigate = useDeliverToNewAddress();
  const isToRepair = selected?.isValidAddress === false;

  const choose = () => {
    checkoutAddressClickEvent(MerchantEnum.Delivery, cart.cart);
    showAddressChooser({ isCheckoutScreen: true, onPressNavigate });
  };
  const repair = () => {
    checkoutAddressClickEvent(MerchantEnum.Delivery, cart.cart);
    if (selected) navigation.navigate('EditAddress', { addressId: selected.id });
  };

  return (
    <Section title={t('checkout.delivery.information')}>
      <Choice
        selected={false}
        iconSource={selected ? iconOf(selected.type) : 'pin'}
        title={selected ? (selected.name ?? '') : t('common.selectAddress')}
        description={selected?.openAddress}
        onPress={choose}
        editIconSource={isToRepair ? 'edit' : 'alt_arrow_down'}
        editIconColor={isToRepair ? 'brand-red' : 'BW-jet'}
        editIconLabel={t(isToRepair ? 'addressEdit.title' : 'common.selectAddress')}
        onPressEditIcon={isToRepair ? repair : choose}
      />
    </Section>
  );
}

const ICONS: Partial<Record<number, IconName>> = { 1: 'house', 2: 'job' };
const iconOf = (type?: number): IconName => ICONS[type ?? 0] ?? 'away';

function Restaurant({ cart }: DeliveryInformationProps) {
  const t = useTranslate();
  const store = cart.cart?.items?.[0]?.storeInfo;
  return (
    <Section title={t('checkout.pickup.information')}>
      <Choice
        selected={false}
        iconSource="pin"
        title={store?.name ?? ''}
        description={store?.contactInfo?.address}
      />
    </Section>
  );
}
