import { QueryView } from '#/ui/Query/QueryView';
import { useOnFocus } from '#/ui/Screen/useOnFocus';

import { useWalletAutomaticInstructionQuery } from '../../data/automaticInstruction';
import { WalletAutomaticInstructionView } from './WalletAutomaticInstructionView';

/** The instruction that loads the wallet by itself, or the way to one. */
export function WalletAutomaticInstructionScreen() {
  const query = useWalletAutomaticInstructionQuery();

  useOnFocus(() => void query.refetch({ cancelRefetch: false }));

  return (
    <QueryView query={query}>
      {(instruction) => <WalletAutomaticInstructionView instruction={instruction} />}
    </QueryView>
  );
}
