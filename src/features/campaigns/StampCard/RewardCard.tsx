import { LinearGradient } from 'expo-linear-gradient';
import { memo, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Badge } from '#/ui/Badge/Badge';
import { Icon } from '#/ui/Icon/Icon';
import { Picture } from '#/ui/Picture/Picture';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { CustomText, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { YummyGift } from '../data/gamification';
import { StepItem } from './StepItem';

/** What one stamp takes of the strip, with its line. */
const STEP = 80;

interface RewardCardProps {
  yummyGift: YummyGift;
  /** Opens the campaign behind the card, by its id. */
  onPress?: (campaignOfferId: string) => void;
  onPressCollect?: (campaignId: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** A stamp card: the stamps so far, and the prize, which can be collected once all are there. */
export const RewardCard = memo(function RewardCard({
  yummyGift,
  onPress,
  onPressCollect,
  style,
}: RewardCardProps) {
  const { pickCount, earnedPickCount = 0, campaignOffer, description } = yummyGift;
  const strip = useRef<ScrollView>(null);
  useOnOpen(() => strip.current?.scrollTo({ x: earnedPickCount * STEP, animated: true }));

  const open = () => {
    if (yummyGift.id && campaignOffer?.id) onPress?.(campaignOffer.id);
  };
  const stamps = Number.isInteger(pickCount) && pickCount > 0 ? pickCount : 0;

  return (
    <LinearGradient
      colors={[colors['near-white-cyan'], colors['near-white-green']]}
      style={[styles.card, style]}
    >
      {description && (
        <Touchable activeOpacity={1} disabled={!onPress} onPress={open} style={styles.description}>
          <CustomText typography="Subtitle1" weight="medium" color="BW-stone">
            {description}
          </CustomText>
        </Touchable>
      )}
      <View style={styles.row}>
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {Array.from({ length: stamps }, (_, index) => (
            <StepItem
              key={index}
              index={index}
              isPicked={index >= earnedPickCount}
              pickImage={yummyGift.pickImage}
            />
          ))}
        </ScrollView>
        <Prize yummyGift={yummyGift} onPressCollect={onPressCollect} />
      </View>
      <Touchable activeOpacity={1} disabled={!onPress} onPress={open} style={styles.footer}>
        <Icon source="ion_gift_filled" color="green-5star" />
        <Title color="green-5star" style={styles.earned}>
          {[yummyGift.earnedGiftCount, yummyGift.earnedGiftText].join(' ')}
        </Title>
      </Touchable>
    </LinearGradient>
  );
});

function Prize({
  yummyGift,
  onPressCollect,
}: Pick<RewardCardProps, 'yummyGift' | 'onPressCollect'>) {
  const translate = useTranslate();
  const { pickCount, earnedPickCount, wonImage, campaignId } = yummyGift;
  const isComplete = earnedPickCount === pickCount;
  return (
    <Touchable
      activeOpacity={1}
      disabled={!isComplete}
      onPress={() => onPressCollect?.(campaignId)}
      style={styles.prize}
    >
      <Picture uri={wonImage?.url} fit="contain" style={styles.prizePicture} />
      {!isComplete && (
        <View style={styles.prizeVeil}>
          <Icon source="lock" />
        </View>
      )}
      <Badge
        variant="dark"
        label={translate('yummyGift.collect')}
        textColor={isComplete ? 'BW-white' : 'BW-white-50'}
        style={styles.collect}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors['green-seafoam-dark'],
  },
  description: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 16, paddingBottom: 16 },
  strip: { paddingLeft: 16 },
  // As high as the picture with the label below it: a browser takes no presses beside a button.
  prize: { width: 80, height: 80, alignItems: 'center' },
  prizePicture: { width: 70, height: 70 },
  prizeVeil: {
    position: 'absolute',
    top: -4,
    right: 1,
    bottom: 6,
    left: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors['BW-white-50'],
  },
  collect: {
    position: 'absolute',
    bottom: 0,
    width: 80,
    height: 20,
    justifyContent: 'center',
    paddingVertical: 0,
    backgroundColor: colors['green-dark'],
  },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    marginTop: 8,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colors['green-5star'],
  },
  earned: { flex: 1 },
});
