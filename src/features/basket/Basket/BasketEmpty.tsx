import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';

import { addItemButtonClickEvent } from '../events';

/** Leads back to where ordering begins. */
export function BasketEmpty() {
  const translate = useTranslate();
  const merchant = useGetMerchant();

  const startOver = () => {
    addItemButtonClickEvent(merchant);
    navigationRef.resetRoot({
      index: 1,
      routes: [{ name: 'Split' }, { name: 'MainTab', params: { screen: 'Home' } }],
    });
  };
  return (
    <EmptyPage
      merchant={merchant}
      icon={{ source: 'cart_5', size: 39 }}
      title={translate('basket.empty.title')}
      description={translate(
        merchant === MerchantEnum.Pickup
          ? 'basket.empty.descriptionPikaro'
          : 'basket.empty.description',
      )}
      button={{ text: translate('basket.empty.addProduct'), onPress: startOver }}
    />
  );
}
