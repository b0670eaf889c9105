import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { BANNER_RATIO } from '#/ui/CampaignBanner/CampaignBanner';
import { Picture } from '#/ui/Picture/Picture';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { Body, Heading } from '#/ui/Text/Text';

import {
  walletCampaignDetailPageViewEvent,
  walletPromotionButtonClickEvent,
} from '../walletCampaignEvents';
import { walletCampaignCount } from '../../data/walletCampaignCount';

export function WalletCampaignDetailScreen() {
  const { params } = useScreen<'WalletCampaignDetail'>();
  const { data: campaign } = params;
  const translate = useTranslate();

  useOnOpen(() => {
    setItemToStorage(StorageKeyEnum.WalletCampaignCount, 'true');
    walletCampaignCount.write({});
    walletCampaignDetailPageViewEvent(campaign?.title);
  });

  const { text1, text2, text3, text4, text5 } = campaign ?? {};
  const texts = [text1, text2, text3, text4, text5].filter((text) => text !== undefined);
  const joinText = translate('wallet.campaigns.detail.join');

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {campaign && <Picture uri={campaign.image} fit="contain" style={styles.picture} />}
        <Heading>{translate('wallet.campaigns.detail')}</Heading>
        {texts.map((text) => (
          <Body key={text}>{text}</Body>
        ))}
      </ScrollView>
      <MainButton
        text={joinText}
        onPress={() => {
          walletPromotionButtonClickEvent(campaign?.title, joinText);
          campaign?.onPressNavigate?.();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 12, padding: 16 },
  picture: { aspectRatio: BANNER_RATIO, borderRadius: 12 },
});
