import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';

import { Icon } from '../Icon/Icon';
import type { IconName } from '../Icon/icons';
import { CustomText } from '../Text/Text';
import {
  type ChipsVariant,
  colorByVariant,
  styles,
  typographyByVariant,
  weightByVariant,
} from './styles';

interface ChipsProps {
  label: string;
  variant?: ChipsVariant;
  icon?: IconName;
  /** Adds a close icon, which calls it. */
  onPressBackButton?: () => void;
}

/** A pill with a label. It takes no presses itself: whoever wants a choice of chips wraps them. */
export function Chips({ label, variant = 'default', icon, onPressBackButton }: ChipsProps) {
  const translate = useTranslate();
  // Its own colour is the ground's.
  const color = variant === 'defaultSecondaryActive' ? 'BW-white' : colorByVariant[variant];
  return (
    <View style={styles[variant]}>
      {icon && <Icon source={icon} color={color} />}
      <CustomText
        typography={typographyByVariant[variant]}
        weight={weightByVariant[variant]}
        color={color}
        numberOfLines={1}
        style={styles.label}
      >
        {label}
      </CustomText>
      {onPressBackButton && (
        <Icon
          source="close_chips"
          color={color}
          onPress={onPressBackButton}
          accessibilityLabel={translate('common.delete')}
        />
      )}
    </View>
  );
}
