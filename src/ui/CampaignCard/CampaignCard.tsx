import { type StyleProp, View, type ViewStyle } from 'react-native';

import { BoldText } from '../BoldText/BoldText';
import { Icon } from '../Icon/Icon';
import type { IconName } from '../Icon/icons';
import { Touchable } from '../Touchable/Touchable';
import { type CampaignCardColors, CampaignCardColorenum, styles } from './styles';

interface CampaignCardProps {
  /** Parts between "**" are bold. */
  text: string;
  icon?: IconName;
  numberOfLines?: number;
  /** The colour of icon and text. */
  color?: CampaignCardColors;
  backgroundColor?: CampaignCardColors;
  textContainerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A short notice with an icon, in one of four sets of colours. */
export function CampaignCard({
  text,
  icon = 'check',
  numberOfLines,
  color = 'primary',
  backgroundColor = 'primary',
  textContainerStyle,
  onPress,
}: CampaignCardProps) {
  const contentColor = CampaignCardColorenum[color];
  const content = (
    <>
      <Icon source={icon} color={contentColor} size={24} />
      <View style={[styles.text, textContainerStyle]}>
        <BoldText
          text={text}
          typography="Caption1"
          color={contentColor}
          numberOfLines={numberOfLines}
        />
      </View>
    </>
  );

  if (!onPress) return <View style={styles[backgroundColor]}>{content}</View>;
  return (
    <Touchable onPress={onPress} style={styles[backgroundColor]}>
      {content}
    </Touchable>
  );
}
