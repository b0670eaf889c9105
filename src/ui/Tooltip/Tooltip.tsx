import { NavigationRouteContext } from '@react-navigation/native';
import { type PropsWithChildren, useContext, useEffect, useEffectEvent, useState } from 'react';
import { View, type ViewStyle } from 'react-native';

import { closedTooltipEvent, viewTooltipEvent } from '#/analytics/tooltipEvents';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { useOnOpen } from '../Screen/useOnOpen';

import { Icon } from '../Icon/Icon';
import { CustomText } from '../Text/Text';
import { styles } from './styles';

type Offsets = Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>;
type Place = Offsets & Pick<ViewStyle, 'position' | 'alignSelf' | 'marginTop'>;

interface TooltipProps extends PropsWithChildren {
  /** Whether the bubble shows at first. Later changes do nothing: mount the tooltip when its hint is due. */
  visible: boolean;
  /**
   * The bubble's place in the element around the tooltip. Where it reaches over the element's neighbours, that
   * element lies above them with `aboveNeighbours`, and so does each one around it that has its own. With the
   * position "relative" it covers nothing, and takes room.
   */
  position: Place;
  /** The arrow's place in the bubble. */
  arrowPosition: Offsets;
  title?: string;
  description: string;
  /** After how many milliseconds the bubble closes by itself. */
  visibleTime?: number;
  onClose?: () => void;
}

/** A hint in a speech bubble beside its children, until it is closed. */
export function Tooltip({
  visible,
  position,
  arrowPosition,
  title,
  description,
  visibleTime,
  onClose,
  children,
}: TooltipProps) {
  const [isShown, setIsShown] = useState(visible);
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();

  const page = useContext(NavigationRouteContext)?.name;

  const report = (event: typeof viewTooltipEvent) => event(merchant, isLoggedIn, description, page);
  useOnOpen(() => report(viewTooltipEvent));

  const close = () => {
    setIsShown(false);
    report(closedTooltipEvent);
    onClose?.();
  };
  const closeInTime = useEffectEvent(close);
  useEffect(() => {
    if (!isShown || visibleTime === undefined) return;
    const timer = setTimeout(() => closeInTime(), visibleTime);
    return () => clearTimeout(timer);
  }, [isShown, visibleTime]);

  return (
    <>
      {isShown && description !== '' && (
        <View style={[styles.bubble, position]}>
          <View style={[styles.arrow, arrowPosition]} />
          <View style={styles.texts}>
            {title && (
              <CustomText typography="Subtitle1" weight="bold" color="BW-white">
                {title}
              </CustomText>
            )}
            <CustomText typography="Caption1" color="BW-white">
              {description}
            </CustomText>
          </View>
          <Icon
            source="close_chips"
            color="BW-white"
            onPress={close}
            accessibilityLabel={translate('common.close')}
          />
        </View>
      )}
      {children}
    </>
  );
}
