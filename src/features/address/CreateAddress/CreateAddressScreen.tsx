import { useProfileQuery } from '#/features/auth/data/profile';
import { useTranslate } from '#/i18n/translate';
import { useWhen } from '#/ui/Screen/useOnChange';
import { useScreen } from '#/ui/Screen/useScreen';

import { positionOf } from '../rules/positionOf';
import { NewAddressForm } from './NewAddressForm';

/** The last step of a new address. Whoever comes without a place picks one first. */
export function CreateAddressScreen() {
  const { params, navigation } = useScreen<'CreateAddress'>();
  const translate = useTranslate();
  const { data: profile } = useProfileQuery(true);

  const pin = positionOf(params);
  useWhen(pin === undefined, () =>
    navigation.replace('SelectAddressFromMap', {
      ...params,
      title: translate('addressAddForm.title'),
    }),
  );

  return pin && <NewAddressForm pin={pin} profile={profile} />;
}
