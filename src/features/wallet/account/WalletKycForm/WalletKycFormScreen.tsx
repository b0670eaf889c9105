import { useProfileQuery } from '#/features/auth/data/profile';
import { useTranslate } from '#/i18n/translate';
import { useAuthContext } from '#/services/session/auth.context';
import { settle } from '#/services/http/answer';
import { fetchAnswer } from '#/services/http/answerQuery';
import { useForm } from '#/ui/Form/useForm';
import { behindVeil, useVeil } from '#/ui/Loading/veil';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { phoneOf } from '#/ui/PhoneInput/phoneOf';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';

import {
  useSubmitKycFormMutation,
  useWalletAccountGetKycDetailQuery,
} from '../../data/walletAccount';
import { failureText } from '../../data/walletCall';
import { KYCStatus } from '../../data/walletEnums';
import { levelOf, refreshBalances, useGetWalletListQuery, walletList } from '../../data/walletList';
import type { WalletListResult } from '../../data/walletRecords';
import { kycFormPageUpdatedEvent, kycFormPageViewEvent } from '../identityEvents';
import { type Identity, identityOf, identityRules, kycBodyOf } from '../../rules/identity';
import { KycFormView } from './KycFormView';

/** The service takes the data once: a second form would be refused for what the first one has brought about. */
const sendOnce = onePressAtATime();

/** Lets people say who they are, which lifts the wallet's limits. What was accepted stays as it is. */
export function WalletKycFormScreen() {
  const t = useTranslate();
  const { navigation, params } = useScreen<'WalletKycForm'>();
  const { phoneNumber } = useAuthContext();
  const { data: profile } = useProfileQuery(true);
  const detail = useWalletAccountGetKycDetailQuery().data ?? undefined;
  const { data: wallets, isLoading } = useGetWalletListQuery();
  const { mutateAsync: submit } = useSubmitKycFormMutation();
  useVeil(isLoading);

  useOnOpen(() => kycFormPageViewEvent(detail, profile));

  const leave = () => {
    const { onPressNavigate } = params;
    // The filled form would be refused a second time: nobody may come back to it.
    if (!onPressNavigate) return navigation.reset({ routes: [{ name: 'WalletMainTab' }] });
    navigation.goBack();
    onPressNavigate();
  };

  const save = async (values: Identity) => {
    // Without an answer, the level tells whether the data has arrived.
    const hasArrived = async () => isIdentified(await fetchAnswer(walletList));
    const sent = settle<unknown>(() => submit(kycBodyOf(values)), hasArrived);
    const text = await failureText(sent, t('wallet.kycForm.error'));
    if (text) return Toast.show({ text });
    kycFormPageUpdatedEvent(values, detail);
    refreshBalances();
    Toast.show({ text: t('userInformation.popup.success'), icon: 'check_circle' });
    // Whoever has gone elsewhere meanwhile stays there.
    if (navigation.isFocused()) leave();
  };
  const form = useForm({
    initial: identityOf(detail, profile),
    rules: identityRules,
    onSubmit: (values) => sendOnce(() => behindVeil(() => save(values))),
  });

  return (
    <KycFormView
      form={form}
      phone={phoneOf({ ...profile, telephone: profile?.telephoneNumber ?? phoneNumber })}
      isKycLevelControl={isIdentified(wallets)}
    />
  );
}

const isIdentified = (wallets: WalletListResult | null | undefined): boolean =>
  (levelOf(wallets) ?? KYCStatus.NotJoined) >= KYCStatus.KYCFormFilled;
