import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { currentMerchant, MerchantEnum } from '#/services/channel/merchant';

const WAYS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/**
 * The wallet belongs to no channel. Whoever goes back from it finds the page beneath in its own; what leads elsewhere
 * decides for itself.
 */
export function useSplitWhileOpen(): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [before] = useState(currentMerchant.read);

  useEffect(() => currentMerchant.write(MerchantEnum.Split), []);
  useEffect(
    () =>
      navigation.getParent()?.addListener('beforeRemove', ({ data: { action } }) => {
        if (WAYS_BACK.includes(action.type)) currentMerchant.write(before);
      }),
    [navigation, before],
  );
}
