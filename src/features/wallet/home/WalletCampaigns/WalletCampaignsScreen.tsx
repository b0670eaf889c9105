import { FlatList, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { BANNER_RATIO } from '#/ui/CampaignBanner/CampaignBanner';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { Picture } from '#/ui/Picture/Picture';
import { Body, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import {
  CampaignSectionClickType,
  walletCampaignsPageViewEvent,
  walletPromotionClickEvent,
} from '../walletCampaignEvents';
import { CAMPAIGNS_DATA, type WalletCampaignItem } from '../../data/walletCampaigns';

export function WalletCampaignsScreen() {
  const translate = useTranslate();
  useOnOpen(() => walletCampaignsPageViewEvent(CAMPAIGNS_DATA.length > 0));

  return (
    <FlatList
      data={CAMPAIGNS_DATA}
      keyExtractor={({ id }) => id}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => <CampaignSection campaign={item} />}
      ListEmptyComponent={
        <EmptyPage
          icon={{ source: 'home_empty' }}
          title={translate('wallet.campaigns.empty.title')}
          description={translate('wallet.campaigns.empty.campaigns')}
        />
      }
    />
  );
}

function CampaignSection({ campaign }: { campaign: WalletCampaignItem }) {
  const translate = useTranslate();
  const { title, image } = campaign;
  const open = (part: CampaignSectionClickType) => {
    const index = CAMPAIGNS_DATA.findIndex((one) => one.title === title);
    walletPromotionClickEvent(title, part, index);
    navigationRef.navigate('WalletCampaignDetail', { title, data: campaign });
  };
  return (
    <View style={styles.card}>
      <Touchable
        hitSlop={0}
        onPress={() => open(CampaignSectionClickType.DETAIL)}
        style={styles.header}
      >
        <Label style={styles.title}>{title}</Label>
        <Body color="brand-red">{translate('common.detail')}</Body>
      </Touchable>
      <Touchable
        hitSlop={0}
        accessibilityLabel={title}
        onPress={() => open(CampaignSectionClickType.IMAGE)}
      >
        <Picture uri={image} style={styles.picture} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-pearl'] },
  list: { flexGrow: 1, gap: 8, paddingVertical: 8 },
  card: { gap: 12, padding: 16, backgroundColor: colors['BW-white'] },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { flex: 1 },
  picture: { aspectRatio: BANNER_RATIO, borderRadius: 12 },
});
