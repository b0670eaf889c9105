import { StyleSheet, View } from 'react-native';

import { Animation } from '#/platform/Animation';
import { useFocusFromButtons } from '#/platform/keyboardFocus';

import { animations } from '../Animation/animations';
import { colors } from '../theme/colors';

/** The veil itself: it fills its parent and takes all touches. */
export const LoadingComponent = () => (
  <View
    ref={useFocusFromButtons()}
    tabIndex={-1}
    role="progressbar"
    aria-busy
    aria-modal
    style={styles.veil}
    testID="loading"
  >
    <View style={styles.backdrop} />
    <Animation source={animations.logo} style={styles.logo} />
  </View>
);

const styles = StyleSheet.create({
  // Above the toast.
  veil: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors['BW-white'], opacity: 0.5 },
  logo: { width: 50, height: 87.1 },
});
