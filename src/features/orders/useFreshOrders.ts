import { useNavigation } from '@react-navigation/native';

import { hasNoAnswer } from '#/services/http/answer';
import { showBackEndToast } from '#/ui/Toast/backEndToast';

interface Shown {
  refetch: (options?: { cancelRefetch?: boolean }) => Promise<{ data?: unknown; error: unknown }>;
}

/**
 * Returns what asks again for orders that stand on the page. They move on while nobody looks: where the new ones cannot
 * be had, it says so.
 */
export function useFreshOrders(): (...shown: Shown[]) => Promise<void> {
  const navigation = useNavigation();

  return async (...shown) => {
    const answers = await Promise.all(shown.map(askAgain));
    // Without an older answer the page itself tells of the failure.
    const failed = answers.find(({ data, error }) => data !== undefined && error);
    if (failed && navigation.isFocused()) showBackEndToast(failed.error);
  };
}

/** A phone that has just been taken out may lose the first answer. */
async function askAgain({ refetch }: Shown) {
  const first = await refetch({ cancelRefetch: false });
  return first.error && hasNoAnswer(first.error) ? refetch({ cancelRefetch: false }) : first;
}
