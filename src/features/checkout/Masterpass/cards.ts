import { translate } from '#/i18n/translate';
import { attempt } from '#/platform/attempt';
import { showable } from '#/services/http/answerShape';
import { withoutNulls } from '#/services/http/withoutNulls';
import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { Toast } from '#/ui/Toast/Toast';

import type { MasterpassCardRecord, SavedCard } from '../data/card';
import { faultOf, MasterpassErrorCodes } from '../rules/networkFault';
import { isMasterpassLinked, isMasterpassNeedUpdate } from './linkState';
import { readMasterpassToken } from './masterpassToken';
import { askNetwork, msisdn, sayThatItIsClosed, showFault } from './network';

/** Fails with an empty list. What the failure says about the user's account is kept. */
export async function getCards(): Promise<SavedCard[]> {
  const token = readMasterpassToken();
  const userId = getItemFromStorage(StorageKeyEnum.UserId);
  const answer = token && userId ? await listCards(token, userId) : undefined;
  if (answer === undefined) return Promise.reject([]);

  isMasterpassLinked.write(true);
  const cards: unknown = attempt(() => withoutNulls(JSON.parse(answer)));
  return Array.isArray(cards)
    ? showable(cards as MasterpassCardRecord[], ['uniqueCardNumber']).map(convertMpCardToCc)
    : [];
}

/** The network tells neither the bank nor whose the card is. */
const UNTOLD = {
  cardIssuerBank: '',
  cardUserKey: '',
  customerNumber: '',
  customerName: '',
  customerEmail: '',
  customerPhone: '',
  createdAt: '',
  updatedAt: '',
  merchantId: 0,
  bankId: 0,
};

const convertMpCardToCc = (card: MasterpassCardRecord, index: number): SavedCard => ({
  ...UNTOLD,
  ...card,
  id: index,
  cardToken: card.uniqueCardNumber,
  cardNumber: card.maskedCardNumber,
  isMasterpassCard: true,
});

const listCards = (token: string, userId: string) =>
  askNetwork('getCards', token, msisdn(), userId).catch((error) => noteAccount(error));

function noteAccount(error: unknown): undefined {
  const { code } = faultOf(error);
  if (code === MasterpassErrorCodes.UserNotFound) isMasterpassNeedUpdate.write(true);
  if (code === MasterpassErrorCodes.AccountNotLinked) isMasterpassLinked.write(false);
  // There is nothing to link.
  if (code === MasterpassErrorCodes.AccountNotFound) isMasterpassLinked.write(true);
}

/** Says itself what became of it. */
export async function deleteCard(cardAlias: string): Promise<void> {
  const token = readMasterpassToken();
  if (!token) {
    sayThatItIsClosed();
    return Promise.reject();
  }
  try {
    await askNetwork('deleteCard', token, msisdn(), cardAlias);
    Toast.show({ text: translate('masterpass.cardDeleted') });
  } catch (error) {
    showFault(error);
    return Promise.reject();
  }
}
