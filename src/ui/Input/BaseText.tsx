import { type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Icon } from '../Icon/Icon';
import { CustomText } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { HelperText } from './HelperText';
import { getColorsByVariant, InputTypeEnum } from './inputColors';
import { styles } from './styles';
import { useAnimatedLabel } from './useAnimatedLabel';
import { useErrorHint } from './useErrorHint';

const INPUT_TYPE = InputTypeEnum.dropdown;

export interface BaseTextHandle {
  /** The look of a focused field, while its picker is open. */
  onFocus: () => void;
  onBlur: () => void;
}

export interface BaseTextProps {
  ref?: Ref<BaseTextHandle>;
  label?: string;
  value?: string;
  isError?: boolean;
  isRequired?: boolean;
  helpText?: string;
  numberOfLines?: number;
  disabled?: boolean;
  onPressInputField?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  viewStyle?: StyleProp<ViewStyle>;
}

/** A field that looks like a text field and shows what was picked for it. */
export function BaseText({
  ref,
  label = '',
  value = '',
  isError = false,
  isRequired = false,
  helpText,
  numberOfLines,
  disabled = false,
  onPressInputField,
  containerStyle,
  viewStyle,
}: BaseTextProps) {
  const [isFocused, setIsFocused] = useState(false);
  const colors = getColorsByVariant(isFocused, isError, false, INPUT_TYPE);
  const { onChangePositionX, renderAnimatedLabel } = useAnimatedLabel({
    text: value,
    label,
    isFocused,
    isRequired,
    disabled,
    hasIcon: true,
    labelColor: colors.labelColor,
  });

  useImperativeHandle(ref, () => ({
    onFocus: () => setIsFocused(true),
    onBlur: () => setIsFocused(false),
  }));

  return (
    <View style={viewStyle}>
      <Touchable
        activeOpacity={1}
        disabled={disabled}
        onPress={onPressInputField}
        accessibilityLabel={[label, value].filter(Boolean).join(', ')}
        accessibilityHint={useErrorHint(label, isError ? (helpText ?? '') : undefined)}
        style={[styles.box, containerStyle, { borderColor: colors.borderColor }]}
      >
        <CustomText
          typography="Headline2I"
          color={disabled ? 'BW-smoke' : 'BW-jet'}
          numberOfLines={numberOfLines}
          onLayout={({ nativeEvent }) => onChangePositionX(nativeEvent.layout.x)}
          style={styles.pickedText}
        >
          {value}
        </CustomText>
        {renderAnimatedLabel()}
        <Icon source="chevron_down" />
      </Touchable>
      <HelperText helpText={helpText} helpTextColor={colors.helpTextColor} />
    </View>
  );
}
