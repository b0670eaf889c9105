import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type SafeAreaViewProps = Pick<ViewProps, 'style' | 'children' | 'onLayout'>;

/** Keeps its content clear of the phone's notch and home bar. */
export function SafeAreaView({ style, ...rest }: SafeAreaViewProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      {...rest}
      style={[{ paddingTop: Math.max(top, 0), paddingBottom: Math.max(bottom, 0) }, style]}
    />
  );
}
