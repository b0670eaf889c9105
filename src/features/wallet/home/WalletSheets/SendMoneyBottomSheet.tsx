/*
 * Offers to send or to request money, and reports each choice before it is followed. A request
 * opens its page directly, while sending goes through sendMoney, which picks the page from the
 * user's level and from a stored flag.
 */
import { useTranslate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { getParsedItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { KYCStatus } from '../../data/walletEnums';
import { sendMoneyTypeClickEvent } from '../../transfer/transferEvents';
import { ActionList } from './ActionItem';

const PAGE = 'WalletHome';

/** Money between the users of the wallet. */
export function SendMoneyBottomSheet({ walletKycLevel }: { walletKycLevel?: KYCStatus }) {
  const translate = useTranslate();
  return (
    <ActionList
      title={translate('wallet.sendmoney.veskopay')}
      actions={[
        {
          icon: 'money',
          title: translate('wallet.send.money'),
          onPress: () => {
            sendMoneyTypeClickEvent({ page: PAGE, type: 'Para Gönder' });
            sendMoney(walletKycLevel);
          },
        },
        {
          icon: 'sort',
          title: translate('wallet.request.money'),
          onPress: () => {
            sendMoneyTypeClickEvent({ page: PAGE, type: 'Para İste' });
            navigationRef.navigate('WalletRequestMoney');
          },
        },
      ]}
    />
  );
}

/** The back end lets only people send money whom it knows: the others are led to what is missing. */
function sendMoney(level?: KYCStatus): void {
  // The flag is read before the next line sets it; the other way round, even the first visit would
  // count as introduced.
  const wasIntroduced = getParsedItemFromStorage(StorageKeyEnum.WalletIntraOnboarding) !== null;
  setItemToStorage(StorageKeyEnum.WalletIntraOnboarding, 'true');

  const verify = (kycStatus: KYCStatus, onPressNavigate?: () => void) =>
    navigationRef.navigate('WalletVerificationSteps', {
      kycStatus,
      requiredKycType: 'sendMoney',
      onPressNavigate,
    });
  // Two steps are missing here: when the first is done, onPressNavigate opens the same page again
  // for KYCFormFilled, this time with no further callback.
  if (level === KYCStatus.PhoneNumberVerified) {
    return verify(level, () => verify(KYCStatus.KYCFormFilled));
  }
  if (level === KYCStatus.KYCFormFilled) return verify(level);
  // Reached with any other level, also an undefined one. A first press leads to the introduction,
  // later ones straight to the contacts.
  navigationRef.navigate(wasIntroduced ? 'WalletIntraContact' : 'WalletIntraOnboarding');
}
