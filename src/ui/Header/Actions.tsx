import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';

import { Badge } from '../Badge/Badge';
import { Icon } from '../Icon/Icon';
import type { ColorName } from '../theme/colors';
import type { HeaderAction } from './headerParams';
import type { HeaderStyles } from './styles';

interface ActionsProps {
  actions?: HeaderAction[];
  defaultColor: ColorName;
  styles: HeaderStyles;
}

/** A row of icon buttons, with counts where they have some. */
export function Actions({ actions, defaultColor, styles }: ActionsProps) {
  const { name } = useRoute();
  const translate = useTranslate();
  if (!actions) return null;

  const label = name === 'Basket' ? translate('blindLook.deleteAllForBasket') : undefined;
  return (
    <View style={styles.actions}>
      {actions.map(({ totalCount, ...icon }, index) => (
        <View key={`${icon.source}-${index}`}>
          <Icon accessibilityLabel={label} color={defaultColor} {...icon} />
          {!!totalCount && (
            <Badge variant="notification" label={totalCount} position={{ top: -5, right: -9 }} />
          )}
        </View>
      ))}
    </View>
  );
}
