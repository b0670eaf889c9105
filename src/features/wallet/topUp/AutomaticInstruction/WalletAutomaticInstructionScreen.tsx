import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { QueryView } from '#/ui/Query/QueryView';
import { useScreen } from '#/ui/Screen/useScreen';

import { useWalletAutomaticInstructionQuery } from '../../data/automaticInstruction';
import { WalletAutomaticInstructionView } from './WalletAutomaticInstructionView';

/** The instruction that loads the wallet by itself, or the way to one. */
export function WalletAutomaticInstructionScreen() {
  const { navigation } = useScreen<'WalletAutomaticInstruction'>();
  const isFocused = useIsFocused();
  const query = useWalletAutomaticInstructionQuery();

  const refresh = useEffectEvent(() => void query.refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);

  return (
    <QueryView query={query}>
      {(instruction) => (
        <WalletAutomaticInstructionView
          instruction={instruction}
          onOpenForm={(id) => navigation.navigate('WalletCreateAutomaticInstruction', { id })}
        />
      )}
    </QueryView>
  );
}
