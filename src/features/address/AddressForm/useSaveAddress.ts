import { untilAnswered } from '#/services/http/answer';
import { behindVeil } from '#/ui/Loading/veil';
import { showBackEndToast } from '#/ui/Toast/backEndToast';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';

import { useAddressDistanceCalculation } from '../data/userAddress';
import type { AddressFormValues } from '../rules/addressForm';
import { askAboutDistance } from './addressPopups';

/** A typed address this far from its pin, in metres, is asked about. */
const FAR = 300;

/** The veil doesn't keep the button from being pressed again, and two presses would save two addresses. */
const saveOnce = onePressAtATime();

type IsStillHere = () => boolean;
type Work = (isStillHere: IsStillHere) => Promise<unknown>;

/**
 * Returns what runs a save from the press to the way back, and what asks first whether the typed address lies
 * at its pin. Who has left the form by then saves nothing.
 */
export function useSaveAddress() {
  const { mutateAsync: measure } = useAddressDistanceCalculation();

  const run = (work: Work) =>
    saveOnce(() => behindVeil(work)).catch((error) =>
      showBackEndToast(error, { icon: 'info_circle' }),
    );

  const saveNearPin = async (values: AddressFormValues, save: Work, isStillHere: IsStillHere) => {
    const distance = (await untilAnswered(() => measure(values))).data?.distance ?? 0;
    if (!isStillHere()) return;
    if (distance > FAR) askAboutDistance(distance, () => void run(save));
    else await save(isStillHere);
  };

  return { run, saveNearPin };
}
