import { StyleSheet, View } from 'react-native';

import {
  insiderLogoutSuccesfull,
  insiderSetEmailOptin,
  insiderSetPushOptin,
  insiderSetSMSOptin,
} from '#/analytics/insider';
import {
  userProfile,
  useProfileQuery,
  useUpdateUserPermissionsMutation,
} from '#/features/auth/data/profile';
import { translate, useTranslate } from '#/i18n/translate';
import { openAppSettings } from '#/platform/position';
import { readPushPermission } from '#/platform/pushPermission';
import { AppSettingsContrats } from '#/services/appSettings/appSettings';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { useGetMerchant } from '#/services/channel/merchant';
import { PermissionTypeEnum, PermissionValueEnum } from '#/services/enums/userEnums';
import { settle } from '#/services/http/answer';
import { fetchAnswer } from '#/services/http/answerQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { setItemToStorage } from '#/services/storage/storage';
import { NOTIFICATION_PERMISSION_FROM_SETTINGS_KEY } from '#/services/storage/storageKeys';
import { useContractSheet } from '#/ui/BottomSheet/useContractSheet';
import { useHeader } from '#/ui/Header/useHeader';
import { behindVeil, useShortVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { QueryView } from '#/ui/Query/QueryView';
import { useOnChange } from '#/ui/Screen/useOnChange';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { Skeleton } from '#/ui/Skeleton/Skeleton';
import { Label } from '#/ui/Text/Text';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import {
  deleteAccountButtonClickEvent,
  goUserInformationButtonClickEvent,
  goUserInformationButtonViewEvent,
  logoutButtonClickEvent,
  permissionClickEvent,
  settingsPageViewEvent,
} from '../events';
import { useEmailVerification } from '../useEmailVerification';
import { EmailPermissionNotice } from './EmailPermissionNotice';
import { type SettingsTypeEnum } from './SettingsToggleSwitch';
import { SettingsView } from './SettingsView';

const PERMISSIONS = {
  email: {
    permissionType: PermissionTypeEnum.EMAIL,
    flag: 'isEmailPermitted',
    name: ' E-mail',
    tellEngagement: insiderSetEmailOptin,
  },
  sms: {
    permissionType: PermissionTypeEnum.SMS,
    flag: 'isSmsPermitted',
    name: 'SMS',
    tellEngagement: insiderSetSMSOptin,
  },
  notification: {
    permissionType: PermissionTypeEnum.PUSH_NOTIFICATION,
    flag: 'isPushNotificationPermitted',
    name: 'Bildirim',
    tellEngagement: insiderSetPushOptin,
  },
} as const;

/** What the operator may send, how to leave, and which version this is. */
export function SettingsScreen() {
  const t = useTranslate();
  const { navigation } = useScreen<'Settings'>();
  const merchant = useGetMerchant();
  const { isLoggedIn = false, logout } = useAuthContext();
  const query = useProfileQuery(isLoggedIn);
  const { data: profile } = query;
  // Whoever wants to sign out needs no profile.
  useShortVeil(query.isLoading);
  const { data: settings } = useGetAppSettings();
  const { isRewardCenterOpen = false, canUserDeleteAccount = false } =
    settings?.generalSettings ?? {};
  const { isLinkOver, timeLeft, startCountdown, sendEmail } = useEmailVerification();
  const update = useUpdateUserPermissionsMutation();
  const openPolicy = useContractSheet(AppSettingsContrats.membership);

  useOnOpen(() => settingsPageViewEvent(merchant, isLoggedIn, profile, isRewardCenterOpen));
  const isEmailVerified = profile?.isEmailVerified;
  useOnChange(isEmailVerified, () => {
    if (!isEmailVerified) goUserInformationButtonViewEvent(merchant);
  });

  useHeader({
    middleRight: (
      <Label
        color="brand-red"
        accessibilityRole="button"
        onPress={() => {
          logoutButtonClickEvent(merchant);
          askToLeave(() => void logout());
        }}
      >
        {t('settings.header.logout')}
      </Label>
    ),
  });

  const change = async (row: SettingsTypeEnum) => {
    // Nothing keeps this choice yet.
    if (row === 'reward_center') return;
    const { permissionType, flag, name, tellEngagement } = PERMISSIONS[row];
    const isPermitted = !profile?.[flag];
    permissionClickEvent(merchant, name, isPermitted);
    if (row === 'notification' && isPermitted && !(await readPushPermission())) {
      return askForNotifications();
    }
    const { PERMITTED, NOT_PERMITTED } = PermissionValueEnum;
    const permissionValue = isPermitted ? PERMITTED : NOT_PERMITTED;
    // Without an answer, the profile tells.
    const isChanged = async () => Boolean((await fetchAnswer(userProfile))[flag]) === isPermitted;
    await settle<unknown>(() => update.mutateAsync({ permissionType, permissionValue }), isChanged);
    Toast.show({ text: translate('userInformation.popup.success'), icon: 'check_circle' });
    tellEngagement(isPermitted);
  };
  const [toggle] = useOneAtATime((type: SettingsTypeEnum) =>
    behindVeil(() => change(type)).catch(() =>
      Toast.show({ text: t('settings.unexpected.error') }),
    ),
  );

  const [confirmEmail] = useOneAtATime(async () => {
    if (!profile?.email) {
      goUserInformationButtonClickEvent(merchant);
      return navigation.navigate('UserInformation', { title: t('userInformation.header') });
    }
    if (await behindVeil(sendEmail)) startCountdown();
  });

  if (query.isLoading) return <SwitchesToCome />;
  // Switches that nobody could ask about would all stand on "off".
  return (
    <QueryView query={{ ...query, isFetching: false }}>
      {(shown) => (
        <SettingsView
          userProfile={shown}
          emailNotice={
            !isLinkOver &&
            !isEmailVerified && (
              <EmailPermissionNotice profile={shown} timeLeft={timeLeft} onPress={confirmEmail} />
            )
          }
          showRewardCenter={isRewardCenterOpen}
          showDeleteAccount={canUserDeleteAccount}
          onToggle={toggle}
          onPressPolicyCommercial={openPolicy}
          onPressDeleteAccount={() => {
            deleteAccountButtonClickEvent(merchant);
            navigation.navigate('DeleteAccount');
          }}
        />
      )}
    </QueryView>
  );
}

const SwitchesToCome = () => (
  <View style={styles.switches}>
    {Object.keys(PERMISSIONS).map((row) => (
      <Skeleton key={row} isLoading height={56} borderRadius={8} />
    ))}
  </View>
);

function askToLeave(leave: () => void) {
  const answer = (isConfirmed: boolean) => () => {
    if (isConfirmed) leave();
    Popup.hide();
    insiderLogoutSuccesfull(isConfirmed);
  };
  Popup.show({
    title: translate('settings.popup.logout.title'),
    description: translate('settings.popup.logout.description'),
    buttonGrid: 'horizontal',
    buttonColor: 'primary',
    primaryButtonText: translate('settings.popup.logout.button.yes'),
    onPressPrimaryButton: answer(true),
    secondaryButtonText: translate('settings.popup.logout.button.cancel'),
    onPressSecondaryButton: answer(false),
  });
}

/** The app takes the permission from the phone when the user comes back from its settings. */
const askForNotifications = () =>
  Popup.ask({
    topIcon: 'notification',
    iconSize: { width: 48, height: 48 },
    title: translate('settings.notification.title'),
    description: translate('settings.notification.permission.description'),
    buttonGrid: 'horizontal',
    primaryButtonText: translate('settings.notification.permission.settings'),
    onPressPrimaryButton: () => {
      void openAppSettings();
      setItemToStorage(NOTIFICATION_PERMISSION_FROM_SETTINGS_KEY, true);
    },
    secondaryButtonText: translate('settings.notification.permission.close'),
  });

const styles = StyleSheet.create({ switches: { gap: 12, padding: 16, paddingTop: 52 } });
