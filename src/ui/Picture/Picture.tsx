import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Photo } from '#/platform/Photo';

import { type ImageName, images } from '../Icon/images';
import { colors } from '../theme/colors';

interface PictureProps {
  /** Its address. Without one the place stays empty. */
  uri?: string | null;
  /** Whether it fills its place or shows whole. */
  fit?: 'cover' | 'contain';
  /** Drawn without its colours. */
  isGrey?: boolean;
  onError?: () => void;
  /** Takes the place of a picture that is absent or can't be had. */
  standIn?: ImageName;
  /** Gives it its size. */
  style?: StyleProp<ViewStyle>;
}

/** A picture from the back end. What it shows stands beside it in words. */
export function Picture({
  uri,
  fit = 'cover',
  isGrey = false,
  onError,
  standIn,
  style,
}: PictureProps) {
  const [failedUri, setFailedUri] = useState<string>();
  const source = uri && uri !== failedUri ? uri : standIn && images[standIn];
  return (
    <View style={[styles.frame, isGrey && styles.greyFrame, style]}>
      {source ? (
        <Photo
          source={source}
          fit={fit}
          onError={() => {
            if (standIn && uri) setFailedUri(uri);
            onError?.();
          }}
        />
      ) : null}
      {isGrey && <View style={styles.grey} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Where nothing lies beneath it, the layer above would show its own grey.
  greyFrame: { isolation: 'isolate', backgroundColor: colors['BW-white'] },
  // iPhones have no grey filter for views, but all targets can take the colours of what lies beneath.
  grey: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'grey',
    mixBlendMode: 'saturation',
    pointerEvents: 'none',
  },
});
