import { useState } from 'react';
// A picture that loads keeps nobody waiting.
// eslint-disable-next-line @typescript-eslint/no-restricted-imports
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Photo } from '#/platform/Photo';
import { colors } from '#/ui/theme/colors';

interface SignUpHeaderImageProps {
  /** The address of the operator's picture. */
  appIcon?: string;
}

export function SignUpHeaderImage({ appIcon }: SignUpHeaderImageProps) {
  const [isLoading, setIsLoading] = useState(true);
  if (!appIcon) return <View style={styles.spacer} />;

  const stopWaiting = () => setIsLoading(false);
  return (
    <View style={styles.area}>
      {isLoading && (
        <ActivityIndicator size="large" color={colors['BW-white']} style={styles.spinner} />
      )}
      <View style={styles.picture}>
        <Photo source={appIcon} fit="fill" onLoad={stopWaiting} onError={stopWaiting} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  spacer: { height: 16 },
  area: { height: 180, alignItems: 'center', justifyContent: 'center' },
  spinner: { position: 'absolute' },
  // As wide as 82 of a hundred parts of the screen, and 28.3 high.
  picture: { width: '89%', aspectRatio: 82 / 28.3 },
});
