import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { Button } from '#/ui/Button/Button';
import { Illustration } from '#/ui/Icon/Illustration';
import type { ImageName } from '#/ui/Icon/images';
import { CustomText } from '#/ui/Text/Text';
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
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom + 16 }]}>
      <View style={styles.message}>
        {image && <Illustration source={image} style={styles.image} />}
        <CustomText typography="Headline2" weight="bold" color="BW-jet" textAlign="center">
          {header}
        </CustomText>
        <CustomText typography="Subtitle1" color="BW-stone" textAlign="center">
          {description}
        </CustomText>
      </View>
      <Button size="large" text={t('network.button.try-again')} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 16, backgroundColor: colors['BW-white'] },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 16,
  },
  image: { width: 240, height: 200, marginBottom: 12 },
});
