/*
 * Shows the steps of the first quest in the service's list below a fixed picture, title and
 * description. The query drives the page: a veil while it loads, a failure page if there is
 * nothing to show, otherwise the steps. A press on a step goes through open, which follows only
 * routes that this navigator has.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { RouteName } from '#/app/navigation/routeParameters';
import { useTranslate } from '#/i18n/translate';
import { Illustration } from '#/ui/Icon/Illustration';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { Body, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { useWalletGetQuestList } from '../../data/walletAccount';
import { Step } from '../../account/WalletVerificationSteps/Step';

/** A quest of the wallet service: what to do, and where, comes from there. */
export function WalletThreeStepQuestScreen() {
  const t = useTranslate();
  const { navigation } = useScreen<'WalletThreeStepQuest'>();
  const { data: quests, isLoading, isError, refetch } = useWalletGetQuestList();
  useVeil(isLoading);

  // A step without a route does nothing either, as undefined is not among the route names.
  const open = (route?: string) => {
    // The service may know pages that this version of the app lacks.
    if (navigation.getState().routeNames.includes(route as RouteName)) {
      // The cast only satisfies the type of push; the page that opens is the one named by route.
      navigation.push(route as 'Split');
    }
  };

  // Quests from an earlier answer stay on the page when a refetch fails; the failure page is for
  // having none at all.
  if (!quests && isError) return <FailedPage onRetry={refetch} />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.panel}>
        <Illustration source="earn_vp_frame" style={styles.picture} />
      </View>
      <Title textAlign="center">{t('wallet.threeStepQuest.title')}</Title>
      <Body textAlign="center">{t('wallet.threeStepQuest.description')}</Body>
      {quests?.[0]?.questSteps?.map(({ title, description, completed, route }) => (
        <Step
          key={title}
          title={title}
          info={description}
          disabled={completed}
          onPress={() => open(route)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, padding: 16 },
  panel: {
    alignItems: 'center',
    borderRadius: 12,
    padding: 16,
    backgroundColor: colors['brand-red'],
  },
  picture: { width: '100%', height: 160 },
});
