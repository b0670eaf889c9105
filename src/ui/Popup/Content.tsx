import { useState } from 'react';
import { View } from 'react-native';

import { clickPopUpEvent } from '#/analytics/overlayEvents';
import { useGetMerchant } from '#/services/channel/merchant';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';

import { Button } from '../Button/Button';
import { Icon } from '../Icon/Icon';
import { lazyPart } from '../Screen/lazyPart';
import { OverlayBody } from '../Screen/OverlayBody';
import { Body, Heading } from '../Text/Text';
import { useTheme } from '../theme/ThemeProvider';
import type { PopupOptions } from './popupOptions';
import { answerStyles, styles } from './styles';

const Input = lazyPart(() => import('../Input/Input'), 'Input');

/** What a dialog says. */
export function Content({
  topIcon,
  hasIconColor = true,
  iconSize,
  title,
  description,
  textAlign = 'center',
  onChangeText,
  placeholder = 'label',
  inputErrorText = '',
  inputMaxLength,
  showMaxLength,
  contentIcon,
  children,
}: PopupOptions) {
  const { themeColor } = useTheme();
  const [typedText, setTypedText] = useState('');

  return (
    <View style={styles.content}>
      {topIcon && (
        <Icon
          source={topIcon}
          color={hasIconColor ? themeColor : undefined}
          size={iconSize}
          containerStyle={styles.icon}
        />
      )}
      {(!!title || !!description) && (
        <View style={styles.texts}>
          {!!title && (
            <Heading textAlign="center" role="heading">
              {title}
            </Heading>
          )}
          {!!description && <Body textAlign={textAlign}>{description}</Body>}
        </View>
      )}
      {onChangeText && (
        <Input
          value={typedText}
          onChangeText={(text) => {
            onChangeText(text);
            setTypedText(text);
          }}
          placeholder={placeholder}
          helpText={inputErrorText}
          isError={inputErrorText !== ''}
          maxLength={inputMaxLength}
          showMaxLength={showMaxLength}
        />
      )}
      {contentIcon && <Icon source={contentIcon} containerStyle={styles.icon} />}
      {!!children && <OverlayBody>{children}</OverlayBody>}
    </View>
  );
}

/** The buttons of a dialog. */
export function Answers({
  title,
  description,
  buttonGrid = 'vertical',
  merchant: ownMerchant,
  buttonColor,
  onAnswer,
  ...buttons
}: PopupOptions & { onAnswer?: () => void }) {
  const currentMerchant = useGetMerchant();
  const merchant = ownMerchant ?? currentMerchant;
  const { isLoggedIn } = useAuthContext();
  const styles = answerStyles(buttonGrid);

  const press = (handle: () => void, label?: string) => () => {
    onAnswer?.();
    handle();
    clickPopUpEvent(merchant, isLoggedIn, title, description, label, currentRouteName());
  };
  const { onPressPrimaryButton, onPressSecondaryButton, onPressTertiaryButton } = buttons;
  const look = {
    size: 'large',
    color: buttonColor ?? (merchant === 'Pickup' ? 'secondary' : 'primary'),
    style: styles.button,
    contentStyle: styles.label,
    // A question is read before it is answered: the answer may delete something.
    isFinal: !!onPressPrimaryButton && !!onPressSecondaryButton,
  } as const;

  // New buttons for each question: one that comes in the place of another needs an answer of its own.
  return (
    <View key={`${title} ${description}`} style={styles.buttons}>
      {onPressPrimaryButton && (
        <Button
          {...look}
          text={buttons.primaryButtonText}
          disabled={buttons.primaryButtonDisabled}
          onPress={press(onPressPrimaryButton, buttons.primaryButtonText)}
        />
      )}
      {onPressSecondaryButton && (
        <Button
          {...look}
          variant="outlined"
          text={buttons.secondaryButtonText}
          onPress={press(onPressSecondaryButton, buttons.secondaryButtonText)}
        />
      )}
      {onPressTertiaryButton && buttonGrid === 'vertical' && (
        <Button
          {...look}
          variant="text"
          text={buttons.tertiaryButtonText}
          onPress={press(onPressTertiaryButton, buttons.tertiaryButtonText)}
        />
      )}
    </View>
  );
}
