import { type UserProfile, useProfileQuery } from '#/features/auth/data/profile';
import { useSignInFirst } from '#/features/wallet/useSignInFirst';
import { useTranslate } from '#/i18n/translate';
import { copyToClipboard } from '#/platform/clipboard';
import { shareText } from '#/platform/shareSheet';
import { AppSettingsContrats } from '#/services/appSettings/appSettings';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { useContractSheet } from '#/ui/BottomSheet/useContractSheet';
import { QueryView } from '#/ui/Query/QueryView';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { useReferralInfoQuery } from '../data/referral';
import { inviteFriendClickEvent, referralCodeCoppiedEvent, referralPageViewEvent } from '../events';
import { GenerateCodeView } from './GenerateCodeView';

/** Invites friends, which brings both loyalty money. */
export function GenerateCodeScreen() {
  const isLoggedIn = useSignInFirst();
  const query = useProfileQuery(isLoggedIn);
  return <QueryView query={query}>{(profile) => <Invitation profile={profile} />}</QueryView>;
}

function Invitation({ profile }: { profile: UserProfile }) {
  const t = useTranslate();
  const { navigation } = useScreen<'GenerateCodeScreen'>();
  const merchant = useGetMerchant();
  const { isLoggedIn = false } = useAuthContext();
  const { data: settings } = useGetAppSettings();
  const { data: statement } = useReferralInfoQuery();
  const { generatedReferralCode, transactionAmount } = statement?.referralInfo ?? {};
  const code = generatedReferralCode || profile.referralCode;

  useOnOpen(() => referralPageViewEvent(merchant, transactionAmount));

  const [share] = useOneAtATime(async () => {
    inviteFriendClickEvent(merchant, isLoggedIn);
    const message = [code, t('generateCode.message')].filter(Boolean).join(' ');
    try {
      const { isShared } = await shareText(message);
      if (isShared) await copyToClipboard(message);
    } catch (error) {
      Toast.show({ text: error instanceof Error ? error.message : String(error) });
    }
  });

  const copy = () => {
    referralCodeCoppiedEvent(merchant);
    void copyToClipboard(code ?? '');
    Toast.show({ text: t('generateCode.copied') });
  };

  return (
    <GenerateCodeView
      referralCode={code}
      transactionAmount={statement && (transactionAmount ?? 0)}
      isWallet={profile.isWallet}
      friendInvitationText={settings?.generalSettings?.friendInvitationText}
      onShare={share}
      copyToClipboard={copy}
      condOfParticipationFunc={useContractSheet(AppSettingsContrats.condOfParticipation)}
      onPressBenefits={() =>
        navigation.navigate('WalletOnboarding', {
          onCloseWalletOnbarding: () => navigation.goBack(),
        })
      }
    />
  );
}
