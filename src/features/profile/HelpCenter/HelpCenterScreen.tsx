import { ChatBot } from '#/features/support/ChatBot';
import { useGetMerchant } from '#/services/channel/merchant';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';

import { helpCenterPageViewEvent, insiderHelpCenter, liveSupportClickEvent } from '../events';
import { HelpCenterView } from './HelpCenterView';

export function HelpCenterScreen() {
  const { navigation } = useScreen<'HelpCenter'>();
  const merchant = useGetMerchant();

  useOnOpen(() => helpCenterPageViewEvent(merchant));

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
