import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { currentMerchant, MerchantEnum, MerchantType } from '#/services/channel/merchant';
import { useMerchantQuery } from '#/services/channel/salesChannelQuery';
import { Skeleton } from '#/ui/Skeleton/Skeleton';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { ChannelCard } from './ChannelCard';

const CARD_HEIGHT = 144;

/** The start: how would you like to order? */
export function ChannelChoiceScreen() {
  const navigation = useNavigation();
  const { data: channels } = useMerchantQuery(false);
  const { data: settings } = useGetAppSettings(false);

  useFocusEffect(forgetChannel);

  const open = (channel: MerchantType) => {
    currentMerchant.write(channel);
    navigation.navigate('MainTab', { screen: 'Home' });
  };

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <CustomText typography="Title1" weight="bold" color="BW-jet">
        {settings?.generalSettings?.splitFirstText}
      </CustomText>
      <CustomText typography="Headline2" color="BW-stone" style={styles.question}>
        {settings?.generalSettings?.splitSecondText}
      </CustomText>
      {!channels && <ChannelsToCome />}
      {channels
        ?.filter(({ isDisplay, salesChannelCode }) => isDisplay && hasTabs(salesChannelCode))
        .map((channel) => (
          <ChannelCard
            key={channel.salesChannelId}
            channel={channel}
            onPress={() => open(channel.salesChannelCode)}
          />
        ))}
    </ScrollView>
  );
}

/** The start doesn't wait for a slow answer. */
const ChannelsToCome = () => (
  <>
    <Skeleton isLoading height={CARD_HEIGHT} borderRadius={16} />
    <Skeleton isLoading height={CARD_HEIGHT} borderRadius={16} />
  </>
);

const forgetChannel = () => currentMerchant.write(MerchantEnum.Split);

const hasTabs = (channel: MerchantType) => channel !== MerchantType.QR;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-white'] },
  content: { padding: 16, gap: 12 },
  question: { marginBottom: 8 },
});
