import { translate } from '#/i18n/translate';
import { oneAtATime } from '#/services/oneAtATime';

import { Toast } from '../Toast/Toast';

/** Taps that follow each other within this many milliseconds are one press. */
const ONE_PRESS = 1000;

/**
 * `oneAtATime` for what people press. They may leave the page while the work goes on, open it again, and press a second
 * time: then they hear that the first has to end, since a button without an effect looks broken.
 */
export function onePressAtATime() {
  const unlessUnderWay = oneAtATime();
  let begunAt = 0;
  return async <T>(work: () => Promise<T>): Promise<T | undefined> => {
    let isBegun = false;
    const outcome = await unlessUnderWay(() => {
      isBegun = true;
      begunAt = Date.now();
      return work();
    });
    if (!isBegun && Math.abs(Date.now() - begunAt) > ONE_PRESS) {
      Toast.show({ text: translate('wallet.payment.underWay') });
    }
    return outcome;
  };
}
