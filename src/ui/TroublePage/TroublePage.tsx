import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { Button } from '#/ui/Button/Button';
import { Illustration } from '#/ui/Icon/Illustration';
import type { ImageName } from '#/ui/Icon/images';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

interface TroublePageProps {
  image?: ImageName;
  header: string;
  description: string;
  onPress: () => void;
}

/** Says what keeps the app from working, and lets people try again. */
export function TroublePage({ image, header, description, onPress }: TroublePageProps) {
  const t = useTranslate();
  const button = { text: t('network.button.try-again'), onPress };
  return (
    <View style={[styles.page, image && styles.shrinks]}>
      <View style={[styles.message, image && styles.shrinks]}>
        {image && <Illustration source={image} style={styles.image} />}
        <Heading textAlign="center">{header}</Heading>
        <Body textAlign="center">{description}</Body>
      </View>
      {image ? (
        <MainButton {...button} />
      ) : (
        <View style={styles.button}>
          <Button size="large" {...button} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: colors['BW-white'] },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 16,
  },
  button: { paddingHorizontal: 16, paddingBottom: 16 },
  // On short phones the picture makes room for the button.
  shrinks: { flexShrink: 1 },
  image: { flexShrink: 1, width: 240, height: 200, marginBottom: 12 },
});
