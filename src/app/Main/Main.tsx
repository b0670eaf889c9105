import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fullstoryPage, switchRecording } from '#/analytics/fullstory';
import '#/devtools/openScreen';
import { useLogDiagnostic } from '#/devtools/logViewer/useLogDiagnostic';
import { useAddressControl } from '#/features/address/addressCheck/useAddressControl';
import { useOrdersInDoubt } from '#/features/checkout/useOrdersInDoubt';
import { useFetchingKeysForLoading } from '#/features/home/useFetchingKeysForLoading';
import { releaseAttributionListeners } from '#/platform/attribution';
import { readIsConnected } from '#/platform/connection';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { useGetMerchant } from '#/services/channel/merchant';
import { useMerchantQuery } from '#/services/channel/salesChannelQuery';
import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { icons } from '#/ui/Icon/icons';
import { images } from '#/ui/Icon/images';
import { keepPicture } from '#/ui/Icon/keepPicture';
import { Pages } from '#/ui/Screen/layers';

import { ErrorPage } from '../gates/ErrorPage';
import { checkForceUpdate, remoteConfigInit } from '../gates/forceUpdate';
import { isClosed, useServerStatusQuery } from '../gates/serverStatus';
import { ServiceCheck } from '../gates/ServiceCheck';
import { AppNavigator } from '../navigation/AppNavigator';
import { linking } from '../navigation/linking';
import { NetworkCheckScreen } from '../screens/NetworkCheck/NetworkCheckScreen';
import { loadNextScreens } from './loadNextScreens';
import { SplashScreen } from './SplashScreen';
import { useAppStateHandler } from './useAppStateHandler';
import { useIdentification } from './useIdentification';
import { useLinks } from './useLinks';
import { useNotificationPermissionForUser } from './useNotificationPermissionForUser';
import { useOwner } from './useOwner';

/**
 * Runs the gates of the start-up one after the other and then opens the navigator. Whatever reacts to the
 * outside world while the app runs lives as long as this.
 */
export function Main() {
  const { resetApp } = useAuthContext();
  const { data: status } = useServerStatusQuery();
  // Not when they are only asked for again: that must not take the page from anybody.
  const { isLoadingError: haveChannelsFailed } = useMerchantQuery(true);
  const [mayGoOn, setMayGoOn] = useState(false);
  const wasConnected = useConnection();
  const [isLaunched, setIsLaunched] = useState(false);
  // The question about an update comes before all others.
  const isAddressPending = useAddressControl(isLaunched);
  const followLaunchLink = useLinks(() => setIsLaunched(true));
  useRecordingSwitch();
  const reportPage = usePageView();
  useIdentification(isLaunched);
  useOwner();
  useOrdersInDoubt(isLaunched);
  useAppStateHandler();
  useNotificationPermissionForUser();
  useLogDiagnostic();

  if (isClosed(status)) return <ServiceCheck {...status?.popupInformation} />;

  const onHideSplash = () => void checkForceUpdate().then(setMayGoOn);
  const hasFailed = haveChannelsFailed || !wasConnected;

  return (
    <View style={styles.page}>
      <ListsVeil />
      <SplashScreen hide={!isAddressPending} onHide={onHideSplash} />
      {mayGoOn && hasFailed && <ErrorPage isConnected={wasConnected} onPress={resetApp} />}
      {mayGoOn && !hasFailed && (
        <>
          <Pages>
            <NavigationContainer
              ref={navigationRef}
              linking={linking()}
              onReady={() => {
                reportPage();
                followLaunchLink();
                loadNextScreens();
              }}
              onStateChange={reportPage}
            >
              <AppNavigator initialRouteName="Split" />
            </NavigationContainer>
          </Pages>
          <NetworkCheckScreen />
        </>
      )}
    </View>
  );
}

/** Apart, since it draws again with each list that loads. */
function ListsVeil() {
  useFetchingKeysForLoading();
  return null;
}

/** Whether there was a connection at the start. One that is lost later is told above the page in front. */
function useConnection(): boolean {
  const [wasConnected, setWasConnected] = useState(true);

  useEffect(() => {
    remoteConfigInit();
    [images.station, icons.logo].forEach(keepPicture);
    void readIsConnected().then((isConnected) => {
      if (isConnected === false) setWasConnected(false);
    });
    return releaseAttributionListeners;
  }, []);

  return wasConnected;
}

/** The operator's settings switch session recording on. */
function useRecordingSwitch() {
  const { data: settings } = useGetAppSettings();

  useEffect(() => {
    if (settings) switchRecording(settings);
  }, [settings]);
}

/** Tells the recording which page is in front, each time that it is another one. */
function usePageView(): () => void {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const lastPage = useRef('');

  return () => {
    const page = currentRouteName();
    if (page === lastPage.current) return;
    lastPage.current = page;
    fullstoryPage(page, merchant, isLoggedIn);
  };
}

// With a level of its own the page keeps the splash in it: phones would draw that above the veil and the toasts.
const styles = StyleSheet.create({ page: { flex: 1, zIndex: 0 } });
