import { useRoute } from '@react-navigation/native';

import { useTranslate } from '#/i18n/translate';
import { settle } from '#/services/http/answer';
import { fetchAnswer } from '#/services/http/answerQuery';
import { dropPages } from '#/services/navigation/navigationRef';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';

import {
  automaticInstruction,
  type AutomaticTopUpInstruction,
} from '../../data/automaticInstruction';
import { walletFailure } from '../../data/walletCall';

interface Change {
  send: () => Promise<unknown>;
  /** Tells by the instruction itself that the change was made. */
  isMade: (now: Partial<AutomaticTopUpInstruction> | null) => boolean;
}

/** Whoever goes back meanwhile can open the form again, but not send it a second time. */
const sendOnce = onePressAtATime();

/**
 * Makes, changes or deletes the instruction, and closes the form once that is done. Otherwise it says why not, and the
 * form stays as it is.
 */
export function useChangeInstruction(): (change: Change) => Promise<void> {
  const t = useTranslate();
  const { key: form } = useRoute();

  const run = async ({ send, isMade }: Change) => {
    try {
      await settle(send, async () => isMade(await fetchAnswer(automaticInstruction)));
      dropPages(form);
    } catch (error) {
      Toast.show({ text: walletFailure(error).data?.message || t('common.error') });
    }
  };
  return (change) => sendOnce(() => behindVeil(() => run(change)));
}
