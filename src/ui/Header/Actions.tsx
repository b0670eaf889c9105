import { View } from 'react-native';

import { Badge } from '../Badge/Badge';
import { Icon } from '../Icon/Icon';
import { Row } from '../Row/Row';
import type { ColorName } from '../theme/colors';
import type { HeaderAction } from './headerParams';

interface ActionsProps {
  actions?: HeaderAction[];
  defaultColor: ColorName;
}

/** A row of icon buttons, with counts where they have some. */
export const Actions = ({ actions, defaultColor }: ActionsProps) =>
  actions && (
    <Row gap={12}>
      {actions.map(({ totalCount, ...icon }, index) => (
        <View key={`${icon.source}-${index}`}>
          <Icon color={defaultColor} {...icon} />
          {!!totalCount && (
            <Badge variant="notification" label={totalCount} position={{ top: -5, right: -9 }} />
          )}
        </View>
      ))}
    </Row>
  );
