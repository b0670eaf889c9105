import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { OutsideSwitch } from '../AddressForm/OutsideSwitch';
import { type MyAddress, useGetMyAddresses } from '../data/myAddresses';
import { type UserAddress, useGetMyAddressQuery } from '../data/userAddress';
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
  const isFocused = useIsFocused();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { deliverySalesChannelId } = useSalesChannelId();
  const { data: saved, isError, refetch } = useGetMyAddressQuery(undefined, isLoggedIn);
  const addresses = useGetMyAddresses();

  // Until somebody toggles it, the page shows where orders go, or what its link asks for.
  const selected = addresses.find((address) => address.selected);
  const [chosenMode, setMode] = useState<boolean>();
  const isComeOut = chosenMode ?? modeOf(params.isComeOut) ?? selected?.isComeOut === true;
  const shown = isComeOut
    ? getDeliveryToOutsideData(addresses)
    : getDeliveryToMyAddressData(addresses);

  const shapeHeader = useEffectEvent(() =>
    navigation.setParams({
      bottomMiddle: <OutsideSwitch isComeOut={isComeOut} onToggle={setMode} />,
    }),
  );
  useEffect(() => {
    if (isFocused) shapeHeader();
  }, [isFocused, isComeOut]);

  const reportView = useEffectEvent(() => myAddressesPageViewEvent(merchant, isComeOut, shown));
  const ids = shown.map(({ id }) => id).join();
  useEffect(() => {
    const timer = setTimeout(() => reportView(), VIEW_DELAY);
    return () => clearTimeout(timer);
  }, [isComeOut, ids]);

  const changeAddress = useChangeAddress({
    channel: deliverySalesChannelId,
    onApproved: () => {
      if (isCheckoutScreen) navigationRef.resetRoot({ routes: [{ name: 'Split' }] });
    },
  });
  const lastChosen = useRef<UserAddress['id']>(undefined);
  const choose = (address: UserAddress) => {
    if (address.id === lastChosen.current && address.selected) return;
    lastChosen.current = address.id;
    changeAddress(address);
  };

  const edit = ({ id, latitude, longitude, ...address }: UserAddress) => {
    updateAddressButtonClickEvent(merchant, false, id, address.isComeOut, isLoggedIn);
    if (!address.forceAddressUpdate) return navigation.navigate('EditAddress', { addressId: id });
    navigation.navigate('SelectAddressFromMap', {
      title: translate('addressEdit.title'),
      fromScreen: 'Profile',
      addressId: id,
      latitude,
      longitude,
    });
  };

  const add = () => {
    addAddressButtonClickEvent(merchant, false, isComeOut, isLoggedIn);
    navigation.navigate('SelectAddressFromMap', {
      title: translate('addressAddForm.title'),
      isComeOut,
    });
  };

  if (isError && !saved) return <FailedPage onRetry={refetch} />;
  return (
    <MyAddressesView
      data={shown.filter(isSaved)}
      isComeOut={isComeOut}
      onPressAddress={choose}
      onPressEditButton={edit}
      onPressAddAddressButton={add}
    />
  );
}

const isSaved = (address: MyAddress): address is MyAddress & UserAddress => Boolean(address.id);

/** Links bring texts. What is neither yes nor no says nothing. */
function modeOf(flag?: boolean | string): boolean | undefined {
  if (typeof flag === 'boolean') return flag;
  return flag === 'true' ? true : flag === 'false' ? false : undefined;
}
