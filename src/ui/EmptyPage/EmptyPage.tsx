import { ImageBackground, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

import { MainButton } from '../BottomBar/BottomBar';
import type { ButtonProps } from '../Button/Button';
import { Icon, type IconProps } from '../Icon/Icon';
import type { IconName } from '../Icon/icons';
import { images } from '../Icon/images';
import { Row } from '../Row/Row';
import { Body, Heading } from '../Text/Text';
import { colors } from '../theme/colors';

export interface EmptyPageProps {
  /** Always drawn in the channel's colour. */
  icon?: IconProps;
  /** Has colours of its own, and stands in the place of the icon. */
  picture?: IconName;
  /** A small icon after the title. */
  titleIcon?: IconProps;
  title: string;
  description?: string;
  button?: ButtonProps;
  /** The channel whose colours to use; delivery's without it. */
  merchant?: Merchant;
  /** Keeps the delivery colours, for lists that were opened from the profile. */
  isNavigateFromProfile?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a list or a detail shows when there is nothing to show. */
export function EmptyPage({
  icon,
  picture,
  titleIcon,
  title,
  description,
  button,
  merchant,
  isNavigateFromProfile = false,
  style,
}: EmptyPageProps) {
  const isBlue = merchant === MerchantEnum.Pickup && !isNavigateFromProfile;
  return (
    <View style={[styles.page, button && styles.aboveButton, style]}>
      {icon && (
        <ImageBackground
          source={isBlue ? images.search_icon_bg_blue : images.search_icon_bg}
          style={styles.backdrop}
        >
          <Icon {...icon} color={isBlue ? 'brand-blue' : 'brand-red'} />
        </ImageBackground>
      )}
      {picture && (
        <View style={styles.backdrop}>
          <Icon source={picture} size={118} />
        </View>
      )}
      <View style={styles.texts}>
        <Row gap={4} style={styles.titleRow}>
          <Heading textAlign="center" style={styles.title}>
            {title}
          </Heading>
          {titleIcon && <Icon {...titleIcon} />}
        </Row>
        {description && <Body textAlign="center">{description}</Body>}
      </View>
      {button && (
        <View style={styles.button}>
          <MainButton {...button} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: colors['BW-white'] },
  // Keeps the texts clear of the button where the page is no higher than they are.
  aboveButton: { paddingBottom: 90 },
  backdrop: {
    width: 118,
    height: 118,
    marginVertical: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { gap: 8, paddingHorizontal: 16 },
  titleRow: { justifyContent: 'center' },
  title: { flexShrink: 1 },
  // Where pages with content have theirs.
  button: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
