import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Picture } from '../Picture/Picture';
import { Touchable } from '../Touchable/Touchable';

export const CampaignBannerSizeEnum = { small: 'small', large: 'large' } as const;
/** Width to height of the pictures that campaigns come with. */
export const BANNER_RATIO = 329 / 130;

export type CampaignBannerSize = keyof typeof CampaignBannerSizeEnum;

interface CampaignBannerProps {
  /** Of the campaign, for those who don't see the picture. */
  name?: string;
  image?: string;
  size?: CampaignBannerSize;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A campaign as a picture, which shows whole. Whoever lays badges over it lets presses through. */
export const CampaignBanner = ({
  name,
  image,
  size = 'large',
  containerStyle,
  onPress,
}: CampaignBannerProps) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={name || 'Banner'}
    style={[styles.banner, styles[size], containerStyle]}
  >
    <Picture uri={image} fit="contain" style={styles.picture} />
  </Touchable>
);

const styles = StyleSheet.create({
  banner: { alignSelf: 'center', borderRadius: 10, overflow: 'hidden' },
  large: { width: 329, height: 130 },
  small: { width: 160, height: 119 },
  picture: { flex: 1 },
});
