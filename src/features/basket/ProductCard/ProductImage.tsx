import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { Picture } from '#/ui/Picture/Picture';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { ProductBadge, ProductCardProps } from './productCardProps';
import { commonStyles as styles } from './styles';

interface Props extends Pick<ProductCardProps, 'imageUrl' | 'disabled' | 'badges'> {
  style?: StyleProp<ViewStyle>;
}

export const ProductImage = ({ imageUrl, disabled, badges = [], style }: Props) => (
  <View>
    <Picture uri={imageUrl} fit="contain" isGrey={disabled} standIn="noImage" style={style} />
    <View style={styles.badges}>
      {badges.slice(0, 3).map((badge) => (
        <BasketProductCardBadge key={badge.text} {...badge} />
      ))}
    </View>
  </View>
);

function BasketProductCardBadge({
  text,
  icon,
  backgroundColor,
  textColor = 'BW-white',
}: ProductBadge) {
  const { themeColor } = useTheme();
  return (
    <View style={[styles.badge, { backgroundColor: colors[backgroundColor ?? themeColor] }]}>
      {icon && <Icon source={icon} color={textColor} size={14.33} />}
      <CustomText typography="Caption2" weight="medium" color="BW-white">
        {text}
      </CustomText>
    </View>
  );
}
