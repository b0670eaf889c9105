/*
 * Lists the ways to add money once the payment settings have been asked for, and shows
 * placeholders until then. Each row is built by the action helper, which reports the chosen type
 * and then opens the page. Only the bank transfer looks at the user's level, in openBanks.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { Skeleton } from '#/ui/Skeleton/Skeleton';

import { useWalletPaymentSettings } from '../../data/walletAccount';
import { KYCStatus } from '../../data/walletEnums';
import { AddMoneyType, addMoneyTypeClickEvent } from '../../topUp/fundingEvents';
import { ActionList, type WalletAction } from './ActionItem';

/**
 * Only keys for the placeholders, one for each row of the full list.
 */
const ROWS = ['transfer', 'card', 'instruction'];

interface TopUpBottomSheetProps {
  walletKycLevel?: KYCStatus;
  walletNumber: string;
}

/** The ways to bring money into the wallet. */
export function TopUpBottomSheet({ walletKycLevel, walletNumber }: TopUpBottomSheetProps) {
  const translate = useTranslate();
  const { data: settings, isFetched } = useWalletPaymentSettings();

  // Returns the press handler instead of running it, so nothing is reported or opened while the
  // rows are being built.
  const action = (type: AddMoneyType, open: () => void) => () => {
    addMoneyTypeClickEvent({ page: 'WalletHome', type });
    open();
  };
  const transfer: WalletAction = {
    icon: 'money',
    title: translate('wallet.home.components.topUpBottomSheet.options.transferAndEft'),
    onPress: action(AddMoneyType.WithEft, () => openBanks(walletKycLevel)),
  };
  const card: WalletAction = {
    icon: 'card',
    title: translate('wallet.home.components.topUpBottomSheet.options.creditOrBankCard'),
    onPress: action(AddMoneyType.WithCard, () =>
      navigationRef.navigate('WalletTopUp', { walletNumber }),
    ),
  };
  const instruction: WalletAction = {
    icon: 'diskette',
    title: translate('wallet.home.components.topUpBottomSheet.options.automaticInstruction'),
    onPress: action(AddMoneyType.AutomaticInstruction, () =>
      navigationRef.navigate('WalletAutomaticInstruction'),
    ),
  };
  // Only an explicit false removes the row. Settings that are missing, for instance after a failed
  // request, leave it in.
  const hasInstructions = settings?.automaticInstructionEnable !== false;
  const actions = [transfer, card, ...(hasInstructions ? [instruction] : [])];

  // isFetched turns true after a failure as well, so the choices still appear when the settings
  // can't be had. Before that the list gets no actions, and only its title stands above the
  // placeholders.
  return (
    <>
      <ActionList
        title={translate('wallet.home.components.topUpBottomSheet.title')}
        actions={isFetched ? actions : []}
      />
      {!isFetched && (
        <View style={styles.places}>
          {ROWS.map((row) => (
            <Skeleton key={row} isLoading width="100%" height={25} borderRadius={16} />
          ))}
        </View>
      )}
    </>
  );
}

/** Bank transfers need the identity form first. */
function openBanks(level?: KYCStatus): void {
  // Used twice: called directly, or handed to the verification page as the way onward.
  const open = () => navigationRef.navigate('WalletBankList');
  // Any level but PhoneNumberVerified goes straight to the banks, and so does an undefined one.
  if (level !== KYCStatus.PhoneNumberVerified) return open();
  navigationRef.navigate('WalletVerificationSteps', {
    kycStatus: level,
    requiredKycType: 'eftTopup',
    onPressNavigate: open,
  });
}

const styles = StyleSheet.create({ places: { gap: 24, padding: 16, paddingTop: 28 } });
