import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { currentRouteName, dropRoutes, navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { OutsideSwitch } from '../AddressForm/OutsideSwitch';
import { useAddressList } from '../data/myAddresses';
import type { UserAddress } from '../data/userAddress';
import { editSavedAddress } from '../editSavedAddress';
import {
  addAddressButtonClickEvent,
  myAddressesPageViewEvent,
  updateAddressButtonClickEvent,
} from '../events';
import { getDeliveryToMyAddressData, getDeliveryToOutsideData } from '../rules/addressLists';
import { useChangeAddress } from '../useChangeAddress';
import { MyAddressesView } from './MyAddressesView';

/** A quick toggle is one view of the page. */
const VIEW_DELAY = 100;

/** The user's saved addresses: one to choose, each to change, and a way to add more. */
export function MyAddressesScreen() {
  const { params, navigation } = useScreen<'MyAddresses'>();
  const { isCheckoutScreen } = params;
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { deliverySalesChannelId } = useSalesChannelId();
  const { saved, isLoading, hasFailed, refetch } = useAddressList();
  useVeil(isLoading);

  // Until somebody toggles it, the page shows where orders go, or what its link asks for; so does each new link.
  const selected = saved.find((address) => address.selected);
  const [chosen, setChosen] = useState<{ isComeOut: boolean; params: object }>();
  const chosenMode = chosen?.params === params ? chosen.isComeOut : undefined;
  const isComeOut = chosenMode ?? modeOf(params.isComeOut) ?? selected?.isComeOut === true;
  const shown = isComeOut ? getDeliveryToOutsideData(saved) : getDeliveryToMyAddressData(saved);

  const toggle = (isOutside: boolean) => setChosen({ isComeOut: isOutside, params });
  useHeader({ bottomMiddle: <OutsideSwitch isComeOut={isComeOut} onToggle={toggle} /> });

  const reportView = useEffectEvent(() => myAddressesPageViewEvent(merchant, isComeOut, shown));
  const ids = shown.map(({ id }) => id).join();
  useEffect(() => {
    const timer = setTimeout(() => reportView(), VIEW_DELAY);
    return () => clearTimeout(timer);
  }, [isComeOut, ids]);

  const changeAddress = useChangeAddress({
    salesChannelId: deliverySalesChannelId,
    // There is nothing to pay for any more. Whoever a link has led elsewhere meanwhile stays there.
    onApproved: () => {
      if (!isCheckoutScreen) return;
      const isAtCheckout = ['MyAddresses', 'Checkout'].includes(currentRouteName());
      if (isAtCheckout) navigationRef.resetRoot({ routes: [{ name: 'Split' }] });
      else dropRoutes('MyAddresses', 'Checkout');
    },
  });
  const lastChosen = useRef<UserAddress['id']>(undefined);
  const choose = (address: UserAddress) => {
    if (address.id === lastChosen.current && address.selected) return;
    lastChosen.current = address.id;
    changeAddress(address);
  };

  const edit = (address: UserAddress) => {
    updateAddressButtonClickEvent(merchant, false, address.id, address.isComeOut, isLoggedIn);
    editSavedAddress(address, 'Profile');
  };

  const add = () => {
    addAddressButtonClickEvent(merchant, false, isComeOut, isLoggedIn);
    navigation.navigate('SelectAddressFromMap', {
      title: translate('addressAddForm.title'),
      isComeOut,
    });
  };

  if (hasFailed) return <FailedPage onRetry={refetch} />;
  if (isLoading) return null;
  return (
    <MyAddressesView
      data={shown}
      isComeOut={isComeOut}
      onPressAddress={choose}
      onPressEditButton={edit}
      onPressAddAddressButton={add}
    />
  );
}

/** Links bring texts. What is neither yes nor no says nothing. */
function modeOf(flag?: boolean | string): boolean | undefined {
  if (typeof flag === 'boolean') return flag;
  return flag === 'true' ? true : flag === 'false' ? false : undefined;
}
