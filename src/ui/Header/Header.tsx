import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Row } from '../Row/Row';
import { useTheme } from '../theme/ThemeProvider';
import { Actions } from './Actions';
import { BackButton } from './BackButton';
import { Bottom } from './Bottom';
import { headerLook, slotWeights } from './headerLook';
import type { HeaderParams } from './headerParams';
import { Middle } from './Middle';
import { useStyles } from './styles';
import { useGoBack } from './useGoBack';
import { useStatusBar } from './useStatusBar';

type AnyRoute = RouteProp<Record<string, HeaderParams | undefined>>;

/**
 * The bar above every screen that doesn't bring its own. It takes its shape from the parameters of the screen's
 * route; any property given here replaces all of them.
 */
export function Header(props: HeaderParams) {
  const { params = {} } = useRoute<AnyRoute>();
  const config = Object.keys(props).length > 0 ? props : params;
  const { isDefaultHeader = true, centered = true, isBack = true, isSearchInput, actions } = config;

  const { top } = useSafeAreaInsets();
  const theme = useTheme();
  const look = headerLook(isDefaultHeader, config.themeColor ?? theme.themeColor);
  const styles = useStyles({ ...look, ...slotWeights(config), centered, topInset: top });
  const goBack = useGoBack();
  useStatusBar(isDefaultHeader);

  const isBalanced = centered && !isSearchInput;
  return (
    <View style={styles.bar}>
      <Row gap={12} style={styles.row}>
        {(isBack || isBalanced) && (
          <View style={styles.left}>
            {isBack && (
              <BackButton
                source={config.backIconSource}
                color={config.backIconColor ?? look.iconColor}
                badgeCount={config.backIconBadgeCount}
                onPress={config.onPressGoBack ?? goBack}
              />
            )}
          </View>
        )}
        <View style={[styles.middle, !!config.middleRight && styles.besideText]}>
          <Middle
            {...config}
            textColor={look.titleColor}
            onBlur={config.onSearchBlur}
            onFocus={config.onSearchFocus}
          />
        </View>
        {(actions || isBalanced) && (
          <Row gap={12} style={styles.right}>
            {config.middleRight}
            <Actions actions={actions} defaultColor={look.iconColor} />
          </Row>
        )}
      </Row>
      <Bottom {...config} iconColor={look.iconColor} styles={styles} />
    </View>
  );
}
