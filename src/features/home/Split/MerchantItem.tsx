import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import type { MerchantType } from '#/services/channel/merchant';
import type { SalesChannel } from '#/services/channel/salesChannel';
import { Badge } from '#/ui/Badge/Badge';
import { Picture } from '#/ui/Picture/Picture';
import { Caption, CustomText } from '#/ui/Text/Text';
import { colors, colorSelector } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { shadow } from '#/ui/theme/shadow';
import { useIsNarrow } from '#/ui/theme/useIsNarrow';
import { Touchable } from '#/ui/Touchable/Touchable';

interface MerchantItemProps {
  data: SalesChannel;
  /** What take-away offers at the moment. */
  pickupSplitAnnounce?: string;
  onPressSalesChannelCard: (merchant: MerchantType) => void;
}

/** One way to order. */
export function MerchantItem({
  data: { salesChannelCode, salesChannelName, description, image, isActive },
  pickupSplitAnnounce,
  onPressSalesChannelCard,
}: MerchantItemProps) {
  const translate = useTranslate();
  const isNarrow = useIsNarrow();
  const offer = salesChannelCode === 'Pickup' ? pickupSplitAnnounce : undefined;
  return (
    <Touchable
      activeOpacity={1}
      disabled={!isActive}
      onPress={() => onPressSalesChannelCard(salesChannelCode)}
      style={styles.card}
    >
      <Picture uri={image} isGrey={!isActive} style={styles.picture} />
      {!isActive && (
        <Badge
          label={translate('restaurantCard.close')}
          icon="clock_circle"
          variant="dark"
          position={styles.corner}
        />
      )}
      {isActive && !!offer && (
        <Badge label={offer} variant="secondary" position={styles.corner} style={styles.offer} />
      )}
      <View style={styles.texts}>
        <CustomText
          typography={isNarrow ? 'Subtitle1' : 'Headline2'}
          weight="bold"
          color={isActive ? (colorSelector(salesChannelCode) ?? 'BW-jet') : 'BW-smoke'}
          numberOfLines={1}
          adjustsFontSizeToFit
        >
          {salesChannelName}
        </CustomText>
        <Caption color={isActive ? 'BW-stone' : 'BW-smoke'}>{description}</Caption>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    ...frame,
    backgroundColor: colors['BW-white'],
    ...shadow,
  },
  picture: { height: 127, borderRadius: 12 },
  corner: { top: 4, left: 4 },
  // Two lines of a longer text need more.
  offer: { minHeight: 18, borderRadius: 12, paddingVertical: 0 },
  texts: { paddingVertical: 8, paddingHorizontal: 5, gap: 2 },
});
