import { RefreshControl as PlatformRefreshControl, type RefreshControlProps } from 'react-native';

import { colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';

/** Lets a list or a page be pulled down to load it again: its `refreshControl`. */
export function RefreshControl(props: RefreshControlProps) {
  const { themeColor } = useTheme();
  const color = colors[themeColor];
  return <PlatformRefreshControl tintColor={color} colors={[color]} {...props} />;
}
