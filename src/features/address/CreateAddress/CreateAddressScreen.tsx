import { useEffect, useEffectEvent } from 'react';

import { useProfileQuery } from '#/features/auth/data/profile';
import { useTranslate } from '#/i18n/translate';
import { useScreen } from '#/ui/Screen/useScreen';

import { NewAddressForm } from './NewAddressForm';

/** The last step of a new address. Whoever comes without a place picks one first. */
export function CreateAddressScreen() {
  const { params, navigation } = useScreen<'CreateAddress'>();
  const { latitude, longitude } = params;
  const translate = useTranslate();
  const { data: profile } = useProfileQuery(true);

  const isPlaceKnown = Boolean(latitude && longitude);
  const pickPlace = useEffectEvent(() =>
    navigation.replace('SelectAddressFromMap', {
      ...params,
      title: translate('addressAddForm.title'),
    }),
  );
  useEffect(() => {
    if (!isPlaceKnown) pickPlace();
  }, [isPlaceKnown]);

  if (!latitude || !longitude) return null;
  return <NewAddressForm pin={{ latitude, longitude }} profile={profile} />;
}
