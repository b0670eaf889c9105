import { View } from 'react-native';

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
  if (!actions) return null;

  return (
    <View style={styles.actions}>
      {actions.map(({ totalCount, ...icon }, index) => (
        <View key={`${icon.source}-${index}`}>
          <Icon color={defaultColor} {...icon} />
          {!!totalCount && (
            <Badge variant="notification" label={totalCount} position={{ top: -5, right: -9 }} />
          )}
        </View>
      ))}
    </View>
  );
}
