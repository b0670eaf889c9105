import { useEffect, useEffectEvent } from 'react';

import { useGetMerchant } from '#/services/channel/merchant';
import { useScreen } from '#/ui/Screen/useScreen';

import { ChatBot } from '#/features/support/ChatBot';
import { helpCenterPageViewEvent, insiderHelpCenter, liveSupportClickEvent } from '../events';
import { HelpCenterView } from './HelpCenterView';

export function HelpCenterScreen() {
  const { navigation } = useScreen<'HelpCenter'>();
  const merchant = useGetMerchant();

  const reportPage = useEffectEvent(() => helpCenterPageViewEvent(merchant));
  useEffect(() => reportPage(), []);

  return (
    <HelpCenterView
      onPressFaq={() => {
        navigation.navigate('FaqScreen');
        insiderHelpCenter('FaqScreen');
      }}
      onPressLiveSupport={() => {
        liveSupportClickEvent(merchant, 'Help Center Page');
        ChatBot.show();
      }}
    />
  );
}
