import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
  type TextStyle,
} from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { KeepFocus } from '#/platform/KeepFocus';

import { useSheetKeyboard } from '../BottomSheet/useSheetKeyboard';
import { Icon } from '../Icon/Icon';
import type { IconName } from '../Icon/icons';
import { Touchable } from '../Touchable/Touchable';
import { HelperText } from './HelperText';
import { getColorsByVariant, type InputType, InputTypeEnum } from './inputColors';
import { PLACEHOLDER_COLOR, styles } from './styles';
import { useAnimatedLabel } from './useAnimatedLabel';
import { useErrorHint } from './useErrorHint';

export interface InputHandle {
  focus: () => void;
  blur: () => void;
  /** The look of a focused field, without the keyboard: for fields whose picker is open. */
  onFocus: () => void;
  onBlur: () => void;
  /** Sets the text as if it had been typed. */
  onChangeText: (text: string) => void;
}

/** Everything that isn't named here goes to the phone's own text field. */
export interface InputProps extends Omit<TextInputProps, 'ref'> {
  ref?: Ref<InputHandle>;
  label?: string;
  /** The field takes over each new text but an empty one: people empty it by typing or by its clear icon. */
  value?: string;
  /** What the field keeps of each new text, such as one without its first blanks. */
  clean?: (text: string) => string;
  isError?: boolean;
  isRequired?: boolean;
  helpText?: string;
  /** Goes before what follows from the field's state, such as for what people read and copy. */
  textStyle?: Pick<TextStyle, 'color' | 'fontSize'>;
  showMaxLength?: boolean;
  inputType?: InputType;
  borderStyle?: ViewStyle['borderStyle'];
  closeIcon?: IconName;
  leftIcon?: () => ReactNode;
  /** Stands in the clear icon's place. */
  rightIcon?: () => ReactNode;
  hideClearIcon?: boolean;
  /** A text can be cleared also while nobody types. */
  keepsClearIcon?: boolean;
  /** Makes the field a button that opens a picker, in place of one that is typed into. */
  onPressInputField?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  viewStyle?: StyleProp<ViewStyle>;
}

/** The app's text field. */
export function Input({
  ref,
  label = '',
  value = '',
  clean,
  isError = false,
  editable = true,
  isRequired = false,
  helpText,
  textStyle,
  maxLength,
  showMaxLength = true,
  multiline = false,
  inputType = InputTypeEnum.input,
  borderStyle = 'solid',
  closeIcon = 'clear',
  leftIcon,
  rightIcon,
  hideClearIcon = false,
  keepsClearIcon = false,
  onChangeText,
  onPressInputField,
  onFocus,
  onBlur,
  autoFocus = false,
  disabled = false,
  containerStyle,
  viewStyle,
  ...nativeProps
}: InputProps) {
  const t = useTranslate();
  const sheetKeyboard = useSheetKeyboard();
  const field = useRef<TextInput>(null);
  const [text, setText] = useFollowingText(value);
  const [isFocused, setIsFocused] = useState(autoFocus);
  const colors = getColorsByVariant(isFocused, isError, editable, inputType);
  const { isFloating, onChangePositionX, renderAnimatedLabel } = useAnimatedLabel({
    text,
    label,
    isFocused,
    isRequired,
    disabled,
    hasIcon: rightIcon !== undefined,
    labelColor: colors.labelColor,
  });

  const changeText = (typed: string) => {
    const next = clean ? clean(typed) : typed;
    setText(next);
    onChangeText?.(next);
  };

  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    onFocus: () => setIsFocused(true),
    onBlur: () => setIsFocused(false),
    onChangeText: changeText,
  }));

  const accessibilityHint = useErrorHint(label, isError ? (helpText ?? '') : undefined);
  const isPicker = onPressInputField !== undefined;
  const pickerBox = {
    disabled,
    onPress: onPressInputField,
    accessibilityLabel: [label, text].filter(Boolean).join(', '),
    accessibilityHint,
  };
  // Not disabled itself, because a control in it, such as one that copies the text, must stay usable.
  const typedBox = {
    onPress: () => {
      if (!disabled) field.current?.focus();
    },
    accessible: false,
    focusable: false,
    accessibilityRole: 'none',
  } as const;
  const hasClearIcon = text !== '' && (isFocused || keepsClearIcon) && !hideClearIcon;

  return (
    <View style={viewStyle}>
      <Touchable
        activeOpacity={1}
        {...(isPicker ? pickerBox : typedBox)}
        style={[styles.box, containerStyle, { borderColor: colors.borderColor, borderStyle }]}
      >
        {leftIcon?.()}
        <TextInput
          ref={field}
          value={text}
          onChangeText={changeText}
          onFocus={(event) => {
            setIsFocused(true);
            sheetKeyboard.onFocus(event.nativeEvent.target);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            sheetKeyboard.onBlur();
            onBlur?.(event);
          }}
          onLayout={({ nativeEvent }) => onChangePositionX(nativeEvent.layout.x)}
          autoFocus={autoFocus}
          editable={editable && !disabled}
          maxLength={maxLength}
          multiline={multiline}
          allowFontScaling={false}
          // The resting label lies where the placeholder would be.
          placeholderTextColor={isFloating || !label ? PLACEHOLDER_COLOR : 'transparent'}
          pointerEvents={isPicker ? 'none' : undefined}
          aria-hidden={isPicker}
          focusable={!isPicker}
          aria-label={label || undefined}
          accessibilityHint={accessibilityHint}
          aria-invalid={isError}
          aria-required={isRequired}
          style={[
            styles.text,
            multiline && styles.multiline,
            { color: colors.textColor },
            textStyle,
          ]}
          {...nativeProps}
        />
        {renderAnimatedLabel()}
        {rightIcon?.() ??
          (hasClearIcon && (
            <KeepFocus>
              <Icon
                source={closeIcon}
                color="BW-stone"
                size={20}
                onPress={() => changeText('')}
                accessibilityLabel={t('clear')}
              />
            </KeepFocus>
          ))}
      </Touchable>
      <HelperText
        helpText={helpText}
        value={text}
        maxLength={maxLength}
        showMaxLength={showMaxLength}
        helpTextColor={colors.helpTextColor}
      />
    </View>
  );
}

/** The field's own text, which becomes the caller's whenever that one changes to something. */
function useFollowingText(value: string) {
  const [text, setText] = useState(value);
  const [followed, setFollowed] = useState(value);
  if (value !== followed) {
    setFollowed(value);
    if (value !== '') setText(value);
  }
  return [text, setText] as const;
}
