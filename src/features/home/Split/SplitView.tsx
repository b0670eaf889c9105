import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Position } from '#/platform/position.types';
import type { AppSettings } from '#/services/appSettings/appSettings';
import { MerchantType } from '#/services/channel/merchant';
import type { SalesChannel } from '#/services/channel/salesChannel';
import { Rest } from '#/services/query/Rest';
import { RefreshControl } from '#/ui/RefreshControl/RefreshControl';
import { Skeleton } from '#/ui/Skeleton/Skeleton';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { Announcement } from '../Announcement/Announcement';
import type { WidgetPage } from '../data/widgetPage';
import { ELWalletComponent } from '../SplitWallet/ELWalletComponent';
import { VpWalletCard } from '../SplitWallet/VpWalletCard';
import { useAreBlocksToCome } from '../useFetchingKeysForLoading';
import type { PagePull } from '../usePagePull';
import { useDrawnBlocks } from '../Widget/useDrawnBlocks';
import { Widget } from '../Widget/Widget';
import { MerchantItem } from './MerchantItem';

interface SplitViewProps extends PagePull {
  isLoggedIn?: boolean;
  location?: Position;
  widgetData?: WidgetPage;
  settings?: AppSettings;
  salesChannelData?: SalesChannel[];
  onPressSalesChannelCard: (merchant: MerchantType) => void;
}

export function SplitView({
  isLoggedIn,
  location,
  widgetData,
  settings,
  salesChannelData,
  onPressSalesChannelCard,
  isPullToRefreshing,
  setPullToRefreshingForWidget,
  onRefresh,
}: SplitViewProps) {
  const { bottom } = useSafeAreaInsets();
  const { splitFirstText, splitSecondText, announcements } = settings?.generalSettings ?? {};
  const isInFront = useIsFocused();
  const areBlocksToCome = useAreBlocksToCome(isInFront);
  const drawnCount = useDrawnBlocks({
    count: widgetData?.widgets?.length ?? 0,
    // As a rule the running orders, which may come later than what stands beneath them.
    first: 1,
    isWaiting: !widgetData || areBlocksToCome,
  });
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      refreshControl={
        <RefreshControl
          refreshing={isPullToRefreshing}
          onRefresh={onRefresh}
          tintColor={colors['BW-white']}
        />
      }
    >
      <View style={styles.channels}>
        <View style={styles.band} />
        {!!splitFirstText && (
          <CustomText
            typography="Title1"
            weight="bold"
            color="BW-white"
            numberOfLines={1}
            accessibilityRole="header"
            style={styles.title}
          >
            {splitFirstText}
          </CustomText>
        )}
        {!!splitSecondText && (
          <CustomText typography="Headline2" weight="medium" color="BW-white" numberOfLines={2}>
            {splitSecondText}
          </CustomText>
        )}
        <View style={styles.cards}>
          {!salesChannelData && <CardsToCome />}
          {salesChannelData
            // A channel that is newer than the app has no home in it.
            ?.filter(
              ({ isDisplay, salesChannelCode }) => isDisplay && salesChannelCode in MerchantType,
            )
            .map((channel) => (
              <MerchantItem
                key={channel.salesChannelId}
                data={channel}
                pickupSplitAnnounce={settings?.pickup?.pickupCampaignText}
                onPressSalesChannelCard={onPressSalesChannelCard}
              />
            ))}
        </View>
      </View>
      <Announcement data={announcements} merchant="Split" />
      {isLoggedIn && <VpWalletCard isRefreshing={isPullToRefreshing} />}
      <ELWalletComponent />
      <Rest value={!isInFront}>
        <Widget
          merchant="Split"
          widgetData={widgetData}
          location={location}
          isPullToRefreshing={isPullToRefreshing}
          setPullToRefreshingForWidget={setPullToRefreshingForWidget}
          drawnCount={drawnCount}
        />
      </Rest>
    </ScrollView>
  );
}

/** The start doesn't wait for a slow answer. */
const CardsToCome = () =>
  [1, 2, 3].map((card) => (
    <View key={card} style={styles.cardToCome}>
      <Skeleton isLoading height={190} borderRadius={12} />
    </View>
  ));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['brand-red'] },
  content: { flexGrow: 1, gap: 8, backgroundColor: colors['BW-pearl'] },
  channels: { paddingTop: 8, paddingHorizontal: 16, paddingBottom: 8, gap: 4 },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '92%',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: colors['brand-red'],
  },
  // A text of one line is cut at its edges, and the tails of "g" and "ç" hang over the scale's line.
  title: { lineHeight: 30 },
  cards: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 12 },
  cardToCome: { flex: 1 },
});
