import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

/** Stands in for a row that shows its actions when it is swiped: nothing moves in the tests, so they always show. */
const Swipeable = ({
  children,
  renderRightActions,
}: PropsWithChildren<{ renderRightActions?: () => ReactNode }>) => (
  <View>
    {children}
    {renderRightActions?.()}
  </View>
);

export default Swipeable;
