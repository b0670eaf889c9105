import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Icon } from '../Icon/Icon';
import type { IconName } from '../Icon/icons';
import { CustomText } from '../Text/Text';
import { type ColorName, colors } from '../theme/colors';
import { toastLooks, ToastTextColor, type ToastType } from './toastLooks';

interface ToastBaseProps {
  type?: ToastType;
  icon?: IconName;
  /** The address of a picture that stands where the icon does. */
  iconUrl?: string;
  title?: string;
  text?: string;
  /** Of the texts and the icon, in place of the type's. */
  color?: ColorName;
}

/** The box of a message. */
export function ToastBase({
  type = 'default',
  icon,
  iconUrl,
  title,
  text,
  color = ToastTextColor[type],
  children,
}: PropsWithChildren<ToastBaseProps>) {
  const { background, border } = { border: undefined, ...toastLooks[type] };

  return (
    <View
      style={[
        styles.box,
        { backgroundColor: colors[background], borderColor: border && colors[border] },
      ]}
    >
      {(icon !== undefined || !!iconUrl) && (
        <View>
          {!!iconUrl && <Image source={{ uri: iconUrl }} style={styles.icon} />}
          {icon && <Icon source={icon} color={color} size={styles.icon} />}
        </View>
      )}
      <View style={styles.texts}>
        {children}
        {!!title && (
          <CustomText typography="Subtitle1" weight="bold" color={color}>
            {title}
          </CustomText>
        )}
        {!!text && (
          <CustomText typography={title ? 'Subtitle1' : 'Caption1'} color={color}>
            {text}
          </CustomText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.transparent,
  },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
});
